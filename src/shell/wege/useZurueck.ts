import { use, useEffect, useEffectEvent } from 'react'
import { zurueckTaste } from '@/platform/schicht/zurueck'
import { SchirmVorn } from './SchirmVorn'

/** "Back" does this instead of leaving the screen: a phone's key, and a browser's button and Escape. */
export function useZurueck(an: boolean, tun: () => void): void {
  const vorn = use(SchirmVorn) !== false
  const jetzt = useEffectEvent(tun)
  useEffect(() => (an && vorn ? zurueckTaste(() => jetzt()) : undefined), [an, vorn])
}
