import { landName } from '@/shell/schreibweise/laender'
import { t } from '@/shell/texte'
import type { Me } from '@/shell/typen'

/** Whose account it is: "Lea · lea@example.ch · Schweiz". */
export function kontoZeile({ display_name, email, nur_chat, is_test, country }: Me): string {
  const adresse = email || (nur_chat ? '📱' : '')
  const land = is_test ? t('app.testkonto', 'Testkonto') : landName(country)
  return [display_name, adresse, land].filter(Boolean).join(' · ')
}
