import { useEffect, useEffectEvent } from 'react'

export const MIT_TASTEN: boolean = true

/** What the keys of these names do while nobody writes and nothing with a use of its own for them has the focus. */
export function useTasten(an: boolean, tasten: Record<string, () => void>): void {
  const tun = useEffectEvent((ereignis: KeyboardEvent) => {
    const { key, target, type } = ereignis
    // Layers close with Escape as it is let go: what lies below must not hear it before.
    const taste = (key === 'Escape') === (type === 'keyup') ? tasten[key] : undefined
    if (!taste || (target as HTMLElement).closest('input, textarea') || ereignis.repeat) return
    if (key === ' ' && (target as HTMLElement).closest('[role=button]')) return
    ereignis.preventDefault()
    taste()
  })
  useEffect(() => {
    if (!an) return
    const ende = new AbortController()
    for (const art of ['keydown', 'keyup'] as const) window.addEventListener(art, tun, ende)
    return () => ende.abort()
  }, [an])
}
