import { StyleSheet, Text, TextInput, View } from 'react-native'
import type { SchreibfeldProps } from './Schreibfeld'

/** More than any field shows at once: a long text must not be measured whole at each key. */
const GEMESSEN = 2000

/** A browser's field doesn't grow: hidden text of the same look holds the room for it. */
export function Schreibfeld({ onEnter, style, ...feld }: SchreibfeldProps) {
  return (
    <View style={stil.raum}>
      {/* A last line break has no height without something behind it. */}
      <Text aria-hidden style={[style, stil.spiegel]}>
        {`${feld.value.slice(0, GEMESSEN)}\u200b`}
      </Text>
      <TextInput
        multiline
        {...feld}
        style={[style, stil.feld]}
        onKeyPress={(ereignis) => {
          if (!sendet(ereignis.nativeEvent as unknown as KeyboardEvent)) return
          ereignis.preventDefault()
          onEnter()
        }}
      />
    </View>
  )
}

/** Not while an input method still composes (229 in Safari), nor on a touch keyboard, which lacks Shift and Enter. */
const sendet = ({ key, shiftKey, isComposing, keyCode }: KeyboardEvent): boolean =>
  key === 'Enter' && !shiftKey && !isComposing && keyCode !== 229 && !matchMedia('(pointer: coarse)').matches

const stil = StyleSheet.create({
  raum: { flex: 1, overflow: 'hidden' },
  spiegel: { visibility: 'hidden' } as object,
  feld: { position: 'absolute', inset: 0, maxHeight: 'none' } as object,
})
