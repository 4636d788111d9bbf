import { StyleSheet, View } from 'react-native'
import type { ChatListe, ChatZeile, Posteingang } from '@/chats/zeile/typen'
import { Danach } from '@/shell/kit/Danach'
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

export function FilterChips(props: Props) {
  // On a wide screen is room for all of them, and mostly a mouse, which hardly scrolls sideways.
  const umbruch = useSpalte().breite >= BREITE.liste
  return umbruch ? (
    <View style={[stil.rolle, stil.breit]}>
      <Chips {...props} umbruch />
    </View>
  ) : (
    <Danach platz={<View style={[stil.rolle, { height: HOEHE }]} />}>
      {() => (
        <Rollreihe style={stil.rolle}>
          <Chips {...props} />
        </Rollreihe>
      )}
    </Danach>
  )
}

function Chips({
  eingang,
  zeilen,
  listen,
  filter,
  onWahl,
  onNeueListe,
  umbruch,
}: Props & { umbruch?: true }) {
  const { an } = useFunktionen()
  return (
    <>
      <View role="radiogroup" style={[stil.reihe, umbruch && stil.umbruch]}>
        {angeboten(eingang, zeilen, listen).map(({ filter: einer, titel, zahl }) =>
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
}

/** Of the row, as long as its chips have a single line. */
const HOEHE = 51

const stil = StyleSheet.create({
  // What scrolls cuts off what lies beyond it: the focus ring and the reach of small chips need room inside.
  rolle: { marginTop: -ABSTAND.s, marginBottom: -2 },
  reihe: { flexDirection: 'row', gap: ABSTAND.s, paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
  breit: { flexDirection: 'row' },
  umbruch: { flexShrink: 1, flexWrap: 'wrap' },
  neu: { alignSelf: 'flex-end', marginBottom: 4, paddingRight: RAND },
})
