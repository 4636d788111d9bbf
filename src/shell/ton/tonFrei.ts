import { MISCHT } from '@/platform/ton/mischt'
import { t } from '../texte'
import { bleibend } from '../wege/bleibend'

/** Whether something may sound: a running call has the phone's sound to itself. */
export const tonFrei = (): boolean => MISCHT || bleibend.ort() === undefined

/** Asked by whatever plays or records; fails with what the member is told. */
export function tonPruefen(): void {
  if (!tonFrei()) throw new Error(t('gc.ton_im_anruf', 'Das geht erst nach dem Anruf.'))
}
