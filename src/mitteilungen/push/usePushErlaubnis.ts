import { useCallback, useState } from 'react'
import type { PushErlaubnis } from '@/platform/push/typen'
import { useFokus } from '@/platform/useFokus'
import { pushStatus } from './geraet'

/** Whether notifications reach this device, looked up with each visit; "geraet" until that is known. */
export function usePushErlaubnis(): [PushErlaubnis, () => Promise<void>] {
  const [erlaubnis, setErlaubnis] = useState<PushErlaubnis>('geraet')
  const nachsehen = useCallback(async () => setErlaubnis(await pushStatus()), [])
  useFokus(useCallback(() => void nachsehen(), [nachsehen]))
  return [erlaubnis, nachsehen]
}
