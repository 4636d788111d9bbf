import { Image } from 'expo-image'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Wartend } from '../../ausgang/auftrag'
import { ausgang } from '../../ausgang/ausgang'
import { haengt } from '../../ausgang/haengt'
import { t } from '../../texte'
import { Icon } from '../Icon'
import { Rundknopf } from '../Rundknopf'
import { Schrift } from '../Schrift'

interface Props {
  upload: Wartend
  style?: StyleProp<ViewStyle>
}

/** The picture that is being uploaded, and after a failure the ways on. */
export function BildUnterwegs({ upload, style }: Props) {
  const { id, ruf, anteil = 0 } = upload
  const prozent = Math.round(anteil * 100)
  return (
    <View style={[stil.bild, style]}>
      <Image source={ruf.datei?.uri} style={StyleSheet.absoluteFill} />
      {!haengt(upload) ? (
        <View
          role="progressbar"
          aria-label={t('app.wird_gesendet', 'Wird gesendet')}
          aria-valuenow={prozent}
          aria-valuemin={0}
          aria-valuemax={100}
          style={stil.schleier}
        >
          <View style={stil.bahn}>
            <View style={[stil.balken, { width: `${prozent}%` }]} />
          </View>
        </View>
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
  bahn: { height: 4, marginHorizontal: 14, borderRadius: 2, backgroundColor: 'rgba(255,255,255,.3)' },
  balken: { height: 4, borderRadius: 2, backgroundColor: '#fff' },
  // Below the other button, however small the picture.
  nochmal: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2, padding: 4, paddingTop: 32 },
  text: { textAlign: 'center' },
  weg: { position: 'absolute', top: 6, right: 6 },
})
