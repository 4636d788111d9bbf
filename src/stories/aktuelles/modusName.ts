import { t } from '@/shell/texte'
import type { Statusmodus } from '../typen'

/** Who sees the member's status, in words. */
export function modusName(modus?: Statusmodus): string {
  if (modus === 'ausser') return t('wa.dp_ausser', 'Meine Kontakte ausser …')
  if (modus === 'nur') return t('wa.dp_nur', 'Nur teilen mit …')
  return t('wa.dp_kontakte', 'Meine Kontakte')
}
