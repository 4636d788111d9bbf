import { StyleSheet, Text, TextInput, View } from 'react-native'
import type { SchreibfeldProps } from './Schreibfeld'

/** More than any field shows at once: a long text must not be measured whole at each key. */
const GEMESSEN = 2000

/** A browser's field doesn't grow: hidden text of the same look holds the room for it. */
export function Schreibfeld({ onEnter, platzZeilen = 1, style, ...feld }: SchreibfeldProps) {
  return (
    <View style={stil.raum}>
      {/* A last line break has no height without something behind it. */}
      <Text aria-hidden numberOfLines={feld.value ? undefined : platzZeilen} style={[style, stil.spiegel]}>
        {`${feld.value.slice(0, GEMESSEN) || feld.placeholder}\u200b`}
      </Text>
      <TextInput
        multiline
        {...feld}
        style={[style, stil.feld, !feld.value && platzZeilen === 1 && stil.leer]}
        onFocus={(ereignis) => {
          ansEnde(ereignis.target as unknown as HTMLTextAreaElement)
          feld.onFocus?.(ereignis)
        }}
        onKeyPress={(ereignis) => {
          if (!sendet(ereignis.nativeEvent as unknown as KeyboardEvent)) return
          ereignis.preventDefault()
          onEnter()
        }}
      />
    </View>
  )
}

/** Not while an input method still composes (229 in Safari), nor on a touch keyboard, which has no other Enter. */
const sendet = ({ key, shiftKey, isComposing, keyCode }: KeyboardEvent): boolean =>
  key === 'Enter' && !shiftKey && !isComposing && keyCode !== 229 && !matchMedia('(pointer: coarse)').matches

/** A text that came from elsewhere, such as a draft or an emoji, leaves the caret at its start. */
function ansEnde(feld: HTMLTextAreaElement): void {
  if (feld.selectionEnd === 0) feld.setSelectionRange(feld.value.length, feld.value.length)
}

const stil = StyleSheet.create({
  raum: { flex: 1, overflow: 'hidden' },
  spiegel: { visibility: 'hidden' } as object,
  // Each line of the text would look for a direction of its own: in a long one that is most of the work for a key.
  feld: { position: 'absolute', inset: 0, maxHeight: 'none', unicodeBidi: 'isolate' } as object,
  // Half of a second line would show below the words that ask for something.
  leer: { whiteSpace: 'nowrap' } as object,
})
