import { StyleSheet, View } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Icon } from '@/shell/kit/Icon'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

interface Props {
  /** What they are for. */
  label: string
  wert: number
  setzen: (wert: number) => void
}

/** One to five stars. */
export const Sterne = ({ label, wert, setzen }: Props) => (
  <View role="radiogroup" aria-label={label} style={stil.reihe}>
    {[1, 2, 3, 4, 5].map((k) => (
      <Wahl
        key={k}
        rolle="radio"
        an={k === wert}
        aria-label={t('ui.sterne_n', '{n} von 5 Sternen', { n: k })}
        onPress={() => setzen(k)}
        style={stil.stern}
      >
        <Icon name={k <= wert ? 'star' : 'star-outline'} size={28} color={F.korallText} />
      </Wahl>
    ))}
  </View>
)

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', gap: ABSTAND.xs },
  stern: { width: TIPP, height: TIPP, alignItems: 'center', justifyContent: 'center' },
})
