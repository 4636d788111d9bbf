import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'
import { t } from '../../texte'

/** On white in both themes: cameras need the contrast. */
export const Strichcode = ({ bild }: { bild: string }) => (
  <Image source={bild} accessibilityLabel={t('bn.qr', 'QR-Code')} contentFit="contain" style={stil.bild} />
)

const stil = StyleSheet.create({
  bild: { width: 200, height: 200, alignSelf: 'center', borderRadius: 14, backgroundColor: '#fff' },
})
