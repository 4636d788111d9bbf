import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { ANTWORT_MAX } from '../../grenzen'
import type { Themenfrage } from '../../typen'
import { type Entwurf, gewaehlt } from './entwurf'

interface Props {
  frage: Themenfrage
  neu: boolean
  antwort?: Entwurf[string]
  onChange: (antwort: Entwurf[string]) => void
}

export function Fragenzeile({ frage, neu, antwort = {}, onChange }: Props) {
  const { id, art, optionen = [], liste } = frage
  const titel = t(`rf.${id}`, id)
  const da = [antwort.w ?? []].flat()
  return (
    <View role="group" aria-label={titel} style={stil.frage}>
      <Schrift staerke={600}>
        {titel}
        {neu && (
          <Schrift art="neben" staerke={700} farbe="korall">
            {`  ${t('ba.neu', 'Neu')}`}
          </Schrift>
        )}
      </Schrift>
      {art === 'text' ? (
        <Eingabe
          aria-label={titel}
          value={antwort.t ?? ''}
          maxLength={ANTWORT_MAX}
          onChangeText={(worte) => onChange({ t: worte })}
        />
      ) : (
        <View style={stil.chips}>
          {optionen.map((option) => (
            <Chip
              key={option}
              rolle={art === 'einzel' ? 'radio' : 'checkbox'}
              text={t(`rfo.${liste}.${option}`, option)}
              an={da.includes(option)}
              onPress={() => onChange({ w: gewaehlt(frage, antwort.w, option) })}
            />
          ))}
        </View>
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  frage: { gap: ABSTAND.s },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
