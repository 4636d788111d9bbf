import type { ComponentProps } from 'react'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { t } from '@/shell/texte'

/** A phone number, which the phone may fill in by itself. */
export const Nummernfeld = (props: Omit<ComponentProps<typeof Eingabe>, 'label'>) => (
  <Eingabe
    label={t('hy.nummer', 'Handynummer')}
    placeholder="079 555 01 23"
    keyboardType="phone-pad"
    autoComplete="tel"
    textContentType="telephoneNumber"
    {...props}
  />
)
