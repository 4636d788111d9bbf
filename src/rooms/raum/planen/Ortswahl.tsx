import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Anlass } from './typen'

interface Props {
  a: Anlass
  gewaehlt?: string
  /** Without it the member can't vote for a place (any more). */
  onWahl?: (ort: string) => void
}

const ortName = ({ name, partner }: NonNullable<Anlass['orte']>[number]): string =>
  `${partner ? '★' : '📍'} ${name}`

/** Where to meet: one vote each, which is final. */
export function Ortswahl({ a: { orte = [], ort_wahl: wahl }, gewaehlt, onWahl }: Props) {
  const [einziger] = orte
  if (orte.length === 1 && einziger) return <Schrift>{ortName(einziger)}</Schrift>
  if (!wahl) return null
  const frage = wahl.meine
    ? t('anl.ort_gewaehlt', 'Deine Ort-Stimme (endgültig):')
    : t('anl.ort_frage', 'Wo am liebsten? (eine Stimme, endgültig)')
  return (
    <View style={stil.orte}>
      <Schrift art="neben" staerke={600}>
        {frage}
      </Schrift>
      <View role="radiogroup" aria-label={frage} style={stil.reihe}>
        {orte.map((ort) => {
          const stimmen = wahl.ergebnis?.find(({ ort_id }) => ort_id === ort.id)?.stimmen
          return (
            <Chip
              key={ort.id}
              rolle="radio"
              an={ort.id === gewaehlt}
              text={stimmen === undefined ? ortName(ort) : `${ortName(ort)} — ${stimmen}`}
              onPress={onWahl && (() => onWahl(ort.id))}
            />
          )
        })}
      </View>
      {wahl.ergebnis_sichtbar ? null : (
        <Schrift art="klein" farbe="nebel">
          {t('anl.ort_verdeckt', 'Wie die anderen gewählt haben, zeigt sich am Ende.')}
        </Schrift>
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  orte: { gap: ABSTAND.s },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
