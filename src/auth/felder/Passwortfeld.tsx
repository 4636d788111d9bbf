import type { ComponentProps } from 'react'
import { Eingabe } from '@/shell/kit/feld/Eingabe'

interface Props extends ComponentProps<typeof Eingabe> {
  /** To be chosen, so that a password manager offers one instead of filling in the old. */
  neu?: boolean
}

export const Passwortfeld = ({ neu, ...feld }: Props) => (
  <Eingabe
    secureTextEntry
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete={neu ? 'new-password' : 'current-password'}
    textContentType={neu ? 'newPassword' : 'password'}
    {...feld}
  />
)
