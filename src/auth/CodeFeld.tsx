import { StyleSheet } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { t } from '@/shell/texte'

interface Props {
  wert: string
  tippen: (eingabe: string) => void
  /** The code may come by SMS, from which the phone can fill it in. */
  perSms?: boolean
  /** For the screen reader, where it is no code that was sent. */
  label?: string
}

/** No longest length: a whole pasted sentence may hold the code. */
export const CodeFeld = ({ wert, tippen, perSms, label }: Props) => (
  <Eingabe
    aria-label={label ?? t('hy.code', '6-stelliger Code')}
    value={wert}
    onChangeText={tippen}
    inputMode="numeric"
    autoComplete={perSms ? 'sms-otp' : 'one-time-code'}
    textContentType="oneTimeCode"
    placeholder="123456"
    autoFocus
    style={stil.code}
  />
)

const stil = StyleSheet.create({
  code: { fontSize: 28, fontWeight: '800', letterSpacing: 8, textAlign: 'center' },
})
