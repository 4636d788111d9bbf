import { useEffect } from 'react'
import { immerWieder } from '@/shell/daten/immerWieder'
import { hintergrundPruefen } from './hintergrund'
import { liveMelden, liveNeuLaden } from './liveMelden'

const LIVE_MS = 30_000

/** While the app is open it tells where the member is, wherever they share it. */
export function ChatLiveStandort({ token }: { token: string }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another sign-in has shares of its own.
  useEffect(() => {
    liveNeuLaden()
    liveMelden()
    const ende = immerWieder(liveMelden, LIVE_MS)
    return () => {
      ende()
      liveNeuLaden()
      // After a sign-out nothing runs any more; new colours mount this anew, and all goes on.
      hintergrundPruefen()
    }
  }, [token])
  return null
}
