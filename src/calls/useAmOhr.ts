import { useEffect } from 'react'
import { naehe } from '@/platform/anruf/bruecke'

/** Whoever holds the phone to the ear must not press anything with it. */
export function useAmOhr(amOhr: boolean): void {
  useEffect(() => {
    naehe(amOhr)
    return () => naehe(false)
  }, [amOhr])
}
