import { useRef, useState } from 'react'
import { StyleSheet, Text, View, type ViewInstance } from 'react-native'
import { useFokusHierher } from '@/platform/bedienung'
import { useEinfach } from '@/shell/einfach/einfach'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Chatart } from '../chatart'
import { KopfKnopf } from '../KopfKnopf'
import { Menue, MenueZeile } from '../Menue'
import type { Nachricht } from '../typen'
import { alleMarkiert, bietet, moeglich, type Tat } from './moeglich'

interface Props {
  art: Chatart
  gewaehlt: readonly Nachricht[]
  darfSchreiben: boolean
  /** The only one selected is pinned. */
  fixiert: boolean
  onZu: () => void
  onTat: (tat: Tat) => void
}

/** In the header's place while messages are selected: what can be done with them. */
export function AuswahlLeiste({ art, gewaehlt, darfSchreiben, fixiert, onZu, onTat }: Props) {
  const gross = useEinfach()
  const [menue, setMenue] = useState(false)
  const leiste = useRef<ViewInstance>(null)
  useFokusHierher(leiste)

  const taten = moeglich(gewaehlt, darfSchreiben).filter((tat) => bietet(art, tat))
  const zeilen = menueTexte(fixiert).filter(({ tat }) => taten.includes(tat))
  const alle = alleMarkiert(gewaehlt)

  return (
    <View
      ref={leiste}
      role="toolbar"
      tabIndex={-1}
      style={[stil.leiste, { borderBottomColor: F.linie, outlineWidth: 0 }]}
    >
      <KopfKnopf name="close" label={t('g.abbrechen', 'Abbrechen')} gross={gross} onPress={onZu} />
      <Text aria-live="polite" style={[stil.zahl, { color: F.milch }]}>
        {gewaehlt.length}
      </Text>
      {taten.includes('antworten') ? (
        <KopfKnopf
          name="arrow-undo"
          label={t('gc.antworten', 'Antworten')}
          gross={gross}
          onPress={() => onTat('antworten')}
        />
      ) : null}
      {taten.includes('markieren') ? (
        <KopfKnopf
          name={alle ? 'star' : 'star-outline'}
          label={alle ? t('gc.markierung_weg', 'Markierung entfernen') : t('gc.markieren', 'Markieren')}
          gross={gross}
          onPress={() => onTat('markieren')}
        />
      ) : null}
      {taten.includes('loeschen') ? (
        <KopfKnopf
          name="trash-outline"
          label={t('cw.loeschen', 'Löschen')}
          gross={gross}
          onPress={() => onTat('loeschen')}
        />
      ) : null}
      {zeilen.length ? (
        <KopfKnopf
          name="ellipsis-vertical"
          label={t('ea.mehr', 'Mehr')}
          gross={gross}
          onPress={() => setMenue(true)}
        />
      ) : null}
      <Menue offen={menue} onZu={() => setMenue(false)}>
        {zeilen.map(({ tat, text }) => (
          <MenueZeile
            key={tat}
            text={text}
            onPress={() => {
              setMenue(false)
              onTat(tat)
            }}
          />
        ))}
      </Menue>
    </View>
  )
}

const menueTexte = (fixiert: boolean): { tat: Tat; text: string }[] => [
  { tat: 'info', text: `ℹ ${t('cw.info', 'Info')}` },
  { tat: 'kopieren', text: `⧉ ${t('gc.kopieren', 'Kopieren')}` },
  {
    tat: 'fixieren',
    text: `📌 ${fixiert ? t('cw.fix_loesen', 'Fixierung lösen') : t('cw.fixieren', 'Fixieren')}`,
  },
  { tat: 'uebersetzen', text: `🌐 ${t('chat.uebersetzen', 'Übersetzen')}` },
  { tat: 'bearbeiten', text: `✎ ${t('gc.bearbeiten', 'Bearbeiten')}` },
]

const stil = StyleSheet.create({
  leiste: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 57,
    paddingHorizontal: 6,
    borderBottomWidth: 1,
  },
  zahl: { flex: 1, fontSize: 18, fontWeight: '700' },
})
