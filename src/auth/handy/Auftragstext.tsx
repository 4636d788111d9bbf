import { StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'

/** "VELUN 8Y3NDQ …", for a sentence above the whole text. */
export const anfangVon = (text: string): string => text.replace(/ – .*/s, ' …')

/** What the person sends by WhatsApp: large as far as its code goes, the sentence behind it as a sentence. */
export function Auftragstext({ text }: { text: string }) {
  const [code = '', ...satz] = text.split(' – ')
  return (
    <>
      <Schrift selectable art="titel" style={stil.code}>
        {code}
      </Schrift>
      {satz.length > 0 ? (
        <Schrift selectable farbe="nebel" style={stil.mitte}>
          {satz.join(' – ')}
        </Schrift>
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({
  code: { letterSpacing: 3, textAlign: 'center' },
  mitte: { textAlign: 'center' },
})
