import { StyleSheet, View } from 'react-native'
import { GrossKnopf } from '@/shell/kit/GrossKnopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'

interface Props {
  name: string
  onAnrufen: (video: boolean) => void
}

/** In simple mode: both ways to call somebody, in words. */
export const GrosseWege = ({ name, onAnrufen }: Props) => (
  <View style={stil.reihe}>
    <GrossKnopf
      icon="call"
      titel={t('ea.anrufen', 'Anrufen')}
      a11y={`${t('ea.anrufen', 'Anrufen')}: ${name}`}
      onPress={() => onAnrufen(false)}
    />
    <GrossKnopf
      leise
      icon="videocam"
      titel={t('ea.video', 'Video')}
      a11y={`${t('ea.video', 'Video')}: ${name}`}
      onPress={() => onAnrufen(true)}
    />
  </View>
)

const stil = StyleSheet.create({ reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s } })
