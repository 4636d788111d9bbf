import { type ReactNode, useRef, useState } from 'react'
import { Pressable, StyleSheet, Text, View, type ViewInstance } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { useZeigen } from '@/shell/kit/seite/Rollraum'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { EinladerTreffer } from '../typen'
import { useEinladerSuche } from './useEinladerSuche'

interface Props {
  land?: string
  /** The question stands above already. */
  gefragt: boolean
  waehlen: (treffer: EinladerTreffer) => void
  /** The way out for who finds nobody. */
  children: ReactNode
}

export function EinladerSuche({ land, gefragt, waehlen, children }: Props) {
  const [text, setText] = useState('')
  const ergebnis = useEinladerSuche(text, land, waehlen)
  const zeigen = useZeigen()
  const suche = useRef<ViewInstance>(null)
  const frage = t('ef.frage', 'Wer hat dich eingeladen?')

  function tippen(neu: string) {
    setText(neu)
    zeigen(suche.current)
  }

  return (
    <View ref={suche} style={stil.suche}>
      <Eingabe
        label={gefragt ? undefined : frage}
        aria-label={frage}
        placeholder={t('ef.platz', 'Name, @Name, Code oder Handynummer')}
        value={text}
        onChangeText={tippen}
        autoCapitalize="none"
        autoCorrect={false}
        maxLength={24}
        style={!text && stil.leer}
      />
      {ergebnis?.treffer.map((einer) => (
        <Treffer key={einer.art + einer.code} treffer={einer} onPress={() => waehlen(einer)} />
      ))}
      {ergebnis && !ergebnis.treffer.length ? (
        <Text aria-live="polite" style={[stil.klein, { color: F.nebel }]}>
          {ergebnis.fehler ?? t('ef.nichts', 'Niemanden gefunden. Prüfe Name, @Name, Code oder Nummer.')}
        </Text>
      ) : null}
      {children}
    </View>
  )
}

function Treffer({ treffer, onPress }: { treffer: EinladerTreffer; onPress: () => void }) {
  const { vorname, benutzername, code } = treffer
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        stil.treffer,
        { borderColor: F.linie, backgroundColor: pressed ? F.pflaumeHell : F.pflaume },
      ]}
    >
      <Text style={[stil.name, { color: F.milch }]}>{vorname}</Text>
      <Text style={[stil.klein, { color: F.nebel }]}>
        {benutzername ? `@${benutzername} · ` : ''}
        {t('reg.code_kurz', 'Code')} {code}
      </Text>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  suche: { gap: 8 },
  /** The hint is a touch too wide for a small phone. */
  leer: { letterSpacing: -0.6 },
  treffer: { gap: 2, paddingVertical: 10, paddingHorizontal: 14, borderRadius: R.mittel, borderWidth: 1 },
  name: { fontSize: 16, fontWeight: '700' },
  klein: { fontSize: 13, lineHeight: 18 },
})
