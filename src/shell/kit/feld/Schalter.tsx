import { StyleSheet, View } from 'react-native'
import { F } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'

/** How a switch looks; the row that holds it turns it. */
export const Schalter = ({ an }: { an: boolean }) => (
  <View style={[stil.bahn, { backgroundColor: F.linie }]}>
    {an && <Farbverlauf />}
    <View style={[stil.knauf, an && stil.an]} />
  </View>
)

const stil = StyleSheet.create({
  bahn: { width: 48, height: 28, padding: 3, borderRadius: 14 },
  knauf: { width: 22, height: 22, borderRadius: 11, backgroundColor: '#fff' },
  an: { alignSelf: 'flex-end' },
})
