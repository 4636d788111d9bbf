import { type ReactNode, type RefObject, useEffect, useState } from 'react'

interface Props {
  /** Whether the bar stands already. */
  steht: RefObject<boolean>
  children: ReactNode
}

/** What the first tab holds takes longest to draw: the bar comes ahead of it. Every other tab is there at once. */
export function NachDerLeiste({ steht, children }: Props) {
  const [da, setDa] = useState(steht.current)
  useEffect(() => {
    steht.current = true
    // Apart from the router's own first steps, which would hold the picture up until all its effects have run.
    queueMicrotask(() => setDa(true))
  }, [steht])
  return da ? children : null
}
