import { StyleSheet, View } from 'react-native'
import type { Quelle } from '@/platform/medien/geschuetzt'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'

interface Props {
  quelle: Quelle
  label?: string
  /** No cache gets it. */
  einmal?: boolean
  onDa?: () => void
  onFehler?: () => void
}

/** The whole picture, whatever its shape; what it leaves free is filled by itself, blurred and dimmed. */
export const GanzesBild = ({ quelle, label, einmal, onDa, onFehler }: Props) => (
  <View style={stil.grund}>
    <Schutzbild einmal={einmal} quelle={quelle} weich={25} style={stil.ganz} />
    <View style={[stil.ganz, stil.dunkel]} />
    <Schutzbild ganz {...{ quelle, label, einmal, onDa, onFehler }} style={stil.ganz} />
  </View>
)

const stil = StyleSheet.create({
  grund: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  ganz: StyleSheet.absoluteFill,
  dunkel: { backgroundColor: 'rgba(0,0,0,.45)' },
})
