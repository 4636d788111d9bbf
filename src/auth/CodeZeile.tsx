import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { t } from '@/shell/texte'
import { nurZiffern } from './codeAusText'

interface Props {
  wert: string
  setzen: (code: string) => void
  perSms?: boolean
  autoFocus?: boolean
}

/** A code among other things; where it is all there is to do, a `CodeFeld` takes it. */
export const CodeZeile = ({ wert, setzen, perSms, autoFocus }: Props) => (
  <Eingabe
    placeholder={t('tel.code_platz', '6-stelliger Code')}
    value={wert}
    onChangeText={(eingabe) => setzen(nurZiffern(eingabe))}
    inputMode="numeric"
    autoComplete={perSms ? 'sms-otp' : 'one-time-code'}
    textContentType="oneTimeCode"
    autoFocus={autoFocus}
  />
)
