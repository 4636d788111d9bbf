import { useRouter } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { hoechstens } from '../../schreibweise/hoechstens'
import { t } from '../../texte'
import { F } from '../../thema'
import { Rundknopf } from '../Rundknopf'
import { Schrift } from '../Schrift'

export function Glocke({ ungelesen = 0 }: { ungelesen?: number }) {
  const router = useRouter()
  return (
    <Rundknopf
      icon="notifications-outline"
      label={t('ui.benachrichtigungen', 'Benachrichtigungen')}
      onPress={() => router.push('/benachrichtigungen')}
      style={[stil.glocke, { backgroundColor: F.pflaume, borderColor: F.linie }]}
    >
      {ungelesen !== 0 && (
        <View style={[stil.zahl, { backgroundColor: F.korall }]}>
          <Schrift allowFontScaling={false} groesse={10} staerke={800} farbe="#fff">
            {hoechstens(9, ungelesen)}
          </Schrift>
        </View>
      )}
    </Rundknopf>
  )
}

const stil = StyleSheet.create({
  glocke: { borderWidth: 1 },
  // 2 beyond the button's edge, whose border the position does not count.
  zahl: {
    position: 'absolute',
    top: -3,
    right: -3,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
