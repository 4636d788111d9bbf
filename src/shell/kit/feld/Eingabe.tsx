import type { Ref } from 'react'
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps, View } from 'react-native'
import { sg, useEinfach } from '../../einfach/einfach'
import { F } from '../../thema'
import { Schrift } from '../Schrift'

interface Props extends TextInputProps {
  label?: string
  ref?: Ref<TextInputInstance>
}

/** A text field; whatever a plain one takes, `style` included, reaches the field. */
export function Eingabe({ label, style, ...feld }: Props) {
  const fontSize = sg(16, useEinfach())
  const farben = { color: F.milch, backgroundColor: F.nacht, borderColor: F.linie }
  return (
    <View style={stil.rahmen}>
      {label && (
        <Schrift art="neben" staerke={600}>
          {label}
        </Schrift>
      )}
      <TextInput
        aria-label={label}
        placeholderTextColor={F.nebel}
        {...feld}
        style={[stil.feld, farben, { fontSize }, style]}
      />
    </View>
  )
}

const stil = StyleSheet.create({
  rahmen: { gap: 6 },
  feld: { paddingHorizontal: 14, paddingVertical: 12, borderRadius: 12, borderWidth: 1 },
})
