import { use, useEffect } from 'react'
import { RahmenCtx } from './rahmen'

/** Makes a piece a target of the guide; whether the step is about it now. */
export function useZiel(id: string): boolean {
  const { aktiv, melden } = use(RahmenCtx) ?? {}
  useEffect(() => melden?.(id), [id, melden])
  return aktiv === id
}
