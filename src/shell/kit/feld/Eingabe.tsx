import type { Ref } from 'react'
import { StyleSheet, Text, TextInput, type TextInputInstance, type TextInputProps, View } from 'react-native'
import { F } from '../../thema'

interface Props extends TextInputProps {
  label?: string
  ref?: Ref<TextInputInstance>
}

/** A text field; whatever a plain one takes, `style` included, reaches the field. */
export function Eingabe({ label, style, ...feld }: Props) {
  const farben = { color: F.milch, backgroundColor: F.nacht, borderColor: F.linie }
  return (
    <View style={stil.rahmen}>
      {label && <Text style={[stil.label, { color: F.milch }]}>{label}</Text>}
      <TextInput
        aria-label={label}
        placeholderTextColor={F.nebel}
        {...feld}
        style={[stil.feld, farben, style]}
      />
    </View>
  )
}

const stil = StyleSheet.create({
  rahmen: { gap: 6 },
  label: { fontSize: 14, fontWeight: '600' },
  feld: { fontSize: 16, paddingHorizontal: 14, paddingVertical: 12, borderRadius: 12, borderWidth: 1 },
})
