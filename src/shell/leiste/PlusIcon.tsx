import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { Icon } from '../kit/Icon'
import { VERLAUF } from '../thema'

export function PlusIcon() {
  return (
    <LinearGradient colors={VERLAUF()} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={stil.plus}>
      <Icon name="add" size={26} color="#fff" />
    </LinearGradient>
  )
}

const stil = StyleSheet.create({
  plus: { width: 46, height: 34, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
})
