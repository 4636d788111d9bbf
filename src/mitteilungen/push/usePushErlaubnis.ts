import { useCallback, useState } from 'react'
import { useHinsehen } from '@/shell/useHinsehen'
import { pushLage, pushNachholen } from './geraet'

type Lage = Awaited<ReturnType<typeof pushLage>>

/** Whether notifications reach this device, looked up with each visit; "geraet" until that is known. */
export function usePushErlaubnis(): [Lage, () => Promise<void>] {
  const [erlaubnis, setErlaubnis] = useState<Lage>('geraet')
  const nachsehen = useCallback(async () => {
    await pushNachholen()
    setErlaubnis(await pushLage())
  }, [])
  useHinsehen(nachsehen)
  return [erlaubnis, nachsehen]
}
