import { StyleSheet, View } from 'react-native'
import { t } from '../../texte'
import { R } from '../../thema'
import { useGehen } from '../../useGehen'
import { Tippflaeche } from '../Tippflaeche'
import { Farbverlauf } from './Farbverlauf'

/** Every measure follows the diameter, so the face looks the same at any size. */
export function PimoGesicht({ groesse = 38 }: { groesse?: number }) {
  const gehen = useGehen()
  const auge = { width: groesse / 9, height: groesse / 7, borderRadius: groesse / 14 }
  return (
    <Tippflaeche
      role="button"
      aria-label={t('ui.pimo_oeffnen', 'Mit PIMO reden')}
      onPress={() => gehen('/pimo-nachrichten')}
      style={({ pressed }) => [
        stil.gesicht,
        { width: groesse, height: groesse, paddingTop: groesse / 21 },
        pressed && stil.gedrueckt,
      ]}
    >
      <Farbverlauf />
      <View style={{ flexDirection: 'row', gap: groesse / 7 }}>
        <View style={[stil.auge, auge]} />
        <View style={[stil.auge, auge]} />
      </View>
      <View
        style={[
          stil.mund,
          {
            marginTop: groesse / 14,
            width: groesse / 3,
            height: groesse / 7,
            borderBottomLeftRadius: groesse / 6,
            borderBottomRightRadius: groesse / 6,
          },
        ]}
      />
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  gesicht: { borderRadius: R.pille, alignItems: 'center', justifyContent: 'center' },
  gedrueckt: { transform: [{ scale: 0.92 }] },
  auge: { backgroundColor: '#fff' },
  mund: { borderColor: '#fff', borderWidth: 2, borderTopWidth: 0 },
})
