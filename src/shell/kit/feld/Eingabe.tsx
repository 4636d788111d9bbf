import { type Ref, useState } from 'react'
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps, View } from 'react-native'
import { nachEnter } from '@/platform/bedienung'
import { MITWACHSEND } from '@/platform/mitwachsend'
import { useLaeuft } from '../../aussehen/useLaeuft'
import { EINFACH_TIPP, sg, useEinfach } from '../../einfach/einfach'
import { TIPP } from '../../masse'
import { F } from '../../thema'
import { Schrift } from '../Schrift'

interface Props extends TextInputProps {
  label?: string
  ref?: Ref<TextInputInstance>
}

/** A text field; whatever a plain one takes, `style` included, reaches the field. */
export function Eingabe({ label, style, ...feld }: Props) {
  const einfach = useEinfach()
  const [getippt, setGetippt] = useState(false)
  // What is half written outlives new colours and a new language, in every form.
  useLaeuft(getippt && feld.value !== '')
  const tippen = (text: string) => {
    setGetippt(true)
    feld.onChangeText?.(text)
  }
  const fontSize = sg(16, einfach)
  const masse = { minHeight: einfach ? EINFACH_TIPP : TIPP, fontSize }
  // A long text is read while it is written.
  const absatz = feld.multiline && { ...MITWACHSEND, lineHeight: Math.round(fontSize * 1.4) }
  const farben = { color: F.milch, backgroundColor: F.nacht, borderColor: F.linie }
  return (
    <View style={stil.rahmen}>
      {label && (
        <Schrift art="neben" staerke={600}>
          {label}
        </Schrift>
      )}
      <TextInput
        // A browser's screen reader takes no placeholder for a name.
        aria-label={label ?? feld.placeholder}
        placeholderTextColor={F.nebel}
        {...nachEnter()}
        {...feld}
        onChangeText={tippen}
        style={[stil.feld, farben, masse, absatz, style]}
      />
    </View>
  )
}

const stil = StyleSheet.create({
  rahmen: { gap: 6 },
  feld: { paddingHorizontal: 14, paddingVertical: 12, borderRadius: 12, borderWidth: 1 },
})
