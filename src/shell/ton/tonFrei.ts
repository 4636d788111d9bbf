import { useSyncExternalStore } from 'react'
import { MISCHT } from '@/platform/ton/mischt'
import { t } from '../texte'
import { bleibend } from '../wege/bleibend'

/** Whether something may sound: a running call has a phone's sound to itself. */
const tonFrei = (): boolean => MISCHT || bleibend.ort() === undefined

export const useTonFrei = (): boolean => useSyncExternalStore(bleibend.hoeren, tonFrei, tonFrei)

/** Asked by whatever plays or records; fails with what the member is told. */
export function tonPruefen(): void {
  if (!tonFrei()) throw new Error(t('gc.ton_im_anruf', 'Das geht erst nach dem Anruf.'))
}
