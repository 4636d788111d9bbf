import { useEffect, useState } from 'react'
import type { rollkreis } from './rahmen'

/**
 * The member reads on, down the page: what floats above it makes way until they scroll back up, or have rested for so
 * long.
 */
export function useRollt(kreis?: Pick<typeof rollkreis, 'hoeren'>, ruheMs?: number): boolean {
  const [rollt, setRollt] = useState(false)
  useEffect(() => {
    if (!kreis) return
    let uhr: ReturnType<typeof setTimeout> | undefined
    let bisher = 0
    const ende = kreis.hoeren((y) => {
      const weg = y - bisher
      bisher = y
      if (weg > 4 && y > 24) setRollt(true)
      if (weg < -4) setRollt(false)
      clearTimeout(uhr)
      if (ruheMs) uhr = setTimeout(() => setRollt(false), ruheMs)
    })
    return () => {
      ende()
      clearTimeout(uhr)
      setRollt(false)
    }
  }, [kreis, ruheMs])
  return rollt
}
