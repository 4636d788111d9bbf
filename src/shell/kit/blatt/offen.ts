import { useSyncExternalStore } from 'react'
import { hoererkreis } from '../../daten/hoererkreis'

const { hoeren, melden } = hoererkreis()
let offene = 0

function zaehlen(um: number): void {
  offene += um
  melden()
}

/** A layer lies over the screens, until the answer is called. */
export function schichtOffen(): () => void {
  zaehlen(1)
  return () => zaehlen(-1)
}

/** Whether the member has something else before them than the screen. */
export const useSchichtOffen = (): boolean => useSyncExternalStore(hoeren, () => offene > 0)
