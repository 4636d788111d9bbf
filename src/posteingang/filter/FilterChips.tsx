import { StyleSheet, View } from 'react-native'
import type { ChatListe, ChatZeile, Posteingang } from '@/chats/zeile/typen'
import { Chip } from '@/shell/kit/feld/Chip'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { useSpalte } from '@/shell/spalte'
import { t } from '@/shell/texte'
import { angeboten, type Filter } from './filter'

interface Props {
  eingang: Posteingang
  /** The rows before filter and search. */
  zeilen: readonly ChatZeile[]
  listen: readonly ChatListe[]
  filter: Filter
  onWahl: (filter: Filter) => void
  onNeueListe: () => void
}

export function FilterChips({ eingang, zeilen, listen, filter, onWahl, onNeueListe }: Props) {
  const { an } = useFunktionen()
  const wege = angeboten(eingang, zeilen, listen)
  // On a wide screen is room for all of them, and mostly a mouse, which hardly scrolls sideways.
  const umbruch = useSpalte().breite >= BREITE.liste
  const chips = (
    <>
      <View role="radiogroup" style={[stil.reihe, umbruch && stil.umbruch]}>
        {wege.map(({ filter: einer, titel, zahl }) =>
          einer === 'erwaehnt' && !an('erwaehnungen_filter') ? null : (
            <Chip
              key={einer}
              text={zahl ? `${titel} · ${zahl}` : titel}
              rolle="radio"
              an={einer === filter}
              onPress={() => onWahl(einer)}
            />
          ),
        )}
      </View>
      {an('chat_listen') ? (
        <Textknopf icon="add" titel={t('cl2.liste', 'Liste')} onPress={onNeueListe} style={stil.neu} />
      ) : null}
    </>
  )
  return umbruch ? (
    <View style={[stil.rolle, stil.breit]}>{chips}</View>
  ) : (
    <Rollreihe style={stil.rolle}>{chips}</Rollreihe>
  )
}

const stil = StyleSheet.create({
  // What scrolls cuts off what lies beyond it: the focus ring and the reach of small chips need room inside.
  rolle: { marginTop: -ABSTAND.s, marginBottom: -2 },
  reihe: { flexDirection: 'row', gap: ABSTAND.s, paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
  breit: { flexDirection: 'row' },
  umbruch: { flexShrink: 1, flexWrap: 'wrap' },
  neu: { alignSelf: 'flex-end', marginBottom: 4, paddingRight: RAND },
})
