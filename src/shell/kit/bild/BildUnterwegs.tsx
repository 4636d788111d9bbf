import { Image } from 'expo-image'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Wartend } from '../../ausgang/auftrag'
import { ausgang } from '../../ausgang/ausgang'
import { haengt } from '../../ausgang/haengt'
import { t } from '../../texte'
import { Icon } from '../Icon'
import { Rundknopf } from '../Rundknopf'
import { Schrift } from '../Schrift'
import { Sendebalken } from './Sendebalken'

interface Props {
  upload: Wartend
  style?: StyleProp<ViewStyle>
}

/** The picture that is being uploaded, and after a failure the ways on. */
export function BildUnterwegs({ upload, style }: Props) {
  const { id, ruf, anteil = 0 } = upload
  return (
    <View style={[stil.bild, style]}>
      <Image source={ruf.datei?.uri} style={StyleSheet.absoluteFill} />
      {!haengt(upload) ? (
        <Sendebalken prozent={Math.round(anteil * 100)} />
      ) : (
        <View style={stil.schleier}>
          <Pressable role="button" onPress={() => ausgang.nochmal(id)} style={stil.nochmal}>
            <Icon name="refresh" size={22} color="#fff" />
            <Schrift art="klein" staerke={700} farbe="#fff" style={stil.text}>
              {t('gc.nochmals', 'Nochmals')}
            </Schrift>
          </Pressable>
          <Rundknopf
            icon="close"
            label={t('app.verwerfen', 'Verwerfen')}
            groesse={28}
            iconGroesse={16}
            onPress={() => ausgang.verwerfen(id)}
            style={stil.weg}
          />
        </View>
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  bild: { overflow: 'hidden' },
  schleier: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(10,4,14,.55)' },
  // Below the other button, however small the picture.
  nochmal: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, padding: 4, paddingTop: 32 },
  text: { textAlign: 'center' },
  weg: { position: 'absolute', top: 6, right: 6 },
})
