import { StyleSheet, View } from 'react-native'
import { Streifen } from '@/media/editor/Streifen'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Daumen } from './Daumen'
import { type Entwurf, ohneDiesen, STORY_FOLGE_MAX, verschoben } from './entwurf'

interface Props {
  entwurf: Entwurf
  onEntwurf: (neu: Entwurf) => void
  /** Takes the one on the canvas out. */
  onEntfernen: (rest: Entwurf) => void
  onDazu: () => void
}

/** The stories of a series, in their order. */
export function Reihe({ entwurf, onEntwurf, onEntfernen, onDazu }: Props) {
  const { teile, stelle } = entwurf
  const dazu = t('ew.seg_dazu', 'Weitere hinzufügen')
  if (teile.length < 2) return <Textknopf icon="add" titel={dazu} onPress={onDazu} style={stil.allein} />
  return (
    <View style={stil.zeile}>
      <View style={stil.streifen}>
        <Streifen rand={RAND}>
          {teile.map(({ medium }, i) => (
            <Daumen
              key={`${i} ${medium.uri}`}
              medium={medium}
              nr={i + 1}
              von={teile.length}
              aktiv={i === stelle}
              onPress={() => onEntwurf({ teile, stelle: i })}
            />
          ))}
          {teile.length < STORY_FOLGE_MAX ? <Rundknopf icon="add" label={dazu} onPress={onDazu} /> : null}
        </Streifen>
      </View>
      <Rundknopf
        icon="arrow-back"
        label={t('ew.seg_vor', 'Nach vorne')}
        disabled={!stelle}
        onPress={() => onEntwurf(verschoben(entwurf, -1))}
      />
      <Rundknopf
        icon="arrow-forward"
        label={t('ew.seg_nach', 'Nach hinten')}
        disabled={stelle === teile.length - 1}
        onPress={() => onEntwurf(verschoben(entwurf, 1))}
      />
      <Rundknopf
        icon="trash-outline"
        label={t('ew.seg_weg', 'Entfernen')}
        onPress={() => onEntfernen(ohneDiesen(entwurf))}
      />
    </View>
  )
}

const stil = StyleSheet.create({
  allein: { paddingHorizontal: RAND },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.xs, paddingRight: RAND },
  streifen: { flex: 1 },
})
