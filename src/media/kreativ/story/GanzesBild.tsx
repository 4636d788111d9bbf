import { Image, type ImageSource } from 'expo-image'
import { StyleSheet, View } from 'react-native'

/** The whole picture, whatever its shape; what it leaves free is filled by itself, blurred and dimmed. */
export const GanzesBild = ({ quelle }: { quelle: ImageSource }) => (
  <View style={stil.grund}>
    <Image source={quelle} accessibilityLabel="" contentFit="cover" blurRadius={25} style={stil.ganz} />
    <View style={[stil.ganz, stil.dunkel]} />
    <Image source={quelle} accessibilityLabel="" contentFit="contain" style={stil.ganz} />
  </View>
)

const stil = StyleSheet.create({
  grund: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  ganz: StyleSheet.absoluteFill,
  dunkel: { backgroundColor: 'rgba(0,0,0,.45)' },
})
