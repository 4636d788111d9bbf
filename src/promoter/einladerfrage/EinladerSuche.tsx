import { type ReactNode, useRef, useState } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Schrift } from '@/shell/kit/Schrift'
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
        value={text}
        onChangeText={tippen}
        autoCapitalize="none"
        autoCorrect={false}
        maxLength={24}
      />
      {/* Too long for the field of a small phone. */}
      {text ? null : (
        <Schrift art="neben" farbe="nebel">
          {t('ef.platz', 'Name, @Name, Code oder Handynummer')}
        </Schrift>
      )}
      {ergebnis?.treffer.map((einer) => (
        <Treffer key={einer.art + einer.code} treffer={einer} onPress={() => waehlen(einer)} />
      ))}
      {ergebnis && !ergebnis.treffer.length ? (
        <Schrift art="neben" farbe="nebel" aria-live="polite">
          {ergebnis.fehler ?? t('ef.nichts', 'Niemanden gefunden. Prüfe Name, @Name, Code oder Nummer.')}
        </Schrift>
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
      <Schrift staerke={700}>{vorname}</Schrift>
      <Schrift art="neben" farbe="nebel">
        {benutzername ? `@${benutzername} · ` : ''}
        {t('reg.code_kurz', 'Code')} {code}
      </Schrift>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  suche: { gap: 8 },
  treffer: { gap: 2, paddingVertical: 10, paddingHorizontal: 14, borderRadius: R.mittel, borderWidth: 1 },
})
