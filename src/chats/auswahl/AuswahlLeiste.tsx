import { useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { useFokusHierher } from '@/platform/bedienung'
import type { IconName } from '@/shell/kit/Icon'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Kopfzeile } from '@/shell/kit/seite/Kopfzeile'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Chatart } from '../chatart'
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
  const [menue, setMenue] = useState(false)
  const leiste = useRef<ViewInstance>(null)
  useFokusHierher(leiste)

  const taten = moeglich(gewaehlt, darfSchreiben).filter((tat) => bietet(art, tat))
  const zeilen = menueTexte(fixiert).filter(({ tat }) => taten.includes(tat))
  const alle = alleMarkiert(gewaehlt)

  return (
    <Kopfzeile>
      <View ref={leiste} role="toolbar" tabIndex={-1} style={stil.leiste}>
        <KopfKnopf name="close" label={t('g.abbrechen', 'Abbrechen')} onPress={onZu} />
        <Schrift art="blatt" aria-live="polite" style={stil.zahl}>
          {gewaehlt.length}
        </Schrift>
        {taten.includes('antworten') ? (
          <KopfKnopf
            name="arrow-undo"
            label={t('gc.antworten', 'Antworten')}
            onPress={() => onTat('antworten')}
          />
        ) : null}
        {taten.includes('markieren') ? (
          <KopfKnopf
            name={alle ? 'star' : 'star-outline'}
            label={alle ? t('gc.markierung_weg', 'Markierung entfernen') : t('gc.markieren', 'Markieren')}
            onPress={() => onTat('markieren')}
          />
        ) : null}
        {taten.includes('loeschen') ? (
          <KopfKnopf
            name="trash-outline"
            label={t('cw.loeschen', 'Löschen')}
            onPress={() => onTat('loeschen')}
          />
        ) : null}
        {taten.includes('weiterleiten') ? (
          <KopfKnopf
            name="arrow-redo"
            label={t('gc.weiterleiten', 'Weiterleiten')}
            onPress={() => onTat('weiterleiten')}
          />
        ) : null}
        {zeilen.length ? (
          <KopfKnopf name="ellipsis-vertical" label={t('ea.mehr', 'Mehr')} onPress={() => setMenue(true)} />
        ) : null}
        <Menue offen={menue} onZu={() => setMenue(false)}>
          {zeilen.map(({ tat, ...zeile }) => (
            <MenueZeile
              key={tat}
              {...zeile}
              onPress={() => {
                setMenue(false)
                onTat(tat)
              }}
            />
          ))}
        </Menue>
      </View>
    </Kopfzeile>
  )
}

const menueTexte = (fixiert: boolean): { tat: Tat; icon: IconName; text: string }[] => [
  { tat: 'info', icon: 'information-circle-outline', text: t('cw.info', 'Info') },
  { tat: 'kopieren', icon: 'copy-outline', text: t('gc.kopieren', 'Kopieren') },
  {
    tat: 'fixieren',
    icon: 'pin-outline',
    text: fixiert ? t('cw.fix_loesen', 'Fixierung lösen') : t('cw.fixieren', 'Fixieren'),
  },
  { tat: 'uebersetzen', icon: 'language-outline', text: t('chat.uebersetzen', 'Übersetzen') },
  { tat: 'abschreiben', icon: 'document-text-outline', text: t('gc.als_text', 'Als Text') },
  { tat: 'speichern', icon: 'download-outline', text: t('cm.speichern', 'Speichern') },
  { tat: 'bearbeiten', icon: 'create-outline', text: t('gc.bearbeiten', 'Bearbeiten') },
]

const stil = StyleSheet.create({
  leiste: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: ABSTAND.xs, outlineWidth: 0 },
  zahl: { flex: 1 },
})
