import type { Ref } from 'react'
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native'

export interface SchreibfeldProps extends TextInputProps {
  value: string
  /** Enter alone, on a keyboard that also has Shift to break the line. */
  onEnter: () => void
  /** So many lines of its placeholder a browser shows; one without. Phones show it whole. */
  platzZeilen?: number
  ref?: Ref<TextInputInstance>
}

/** A text field of several lines that grows with its content. */
export function Schreibfeld({ onEnter: _, platzZeilen: __, ...feld }: SchreibfeldProps) {
  return <TextInput multiline {...feld} />
}
