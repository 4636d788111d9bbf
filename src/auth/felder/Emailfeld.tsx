import type { ComponentProps } from 'react'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { t } from '@/shell/texte'

/** Takes an address, as keyboards and password managers know it. */
export const Emailfeld = (feld: ComponentProps<typeof Eingabe>) => (
  <Eingabe
    label={t('g.email', 'E-Mail')}
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    textContentType="emailAddress"
    {...feld}
  />
)
