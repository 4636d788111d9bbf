import { type ReactNode, useLayoutEffect, useState } from 'react'

interface Props {
  /** Keeps its room until then: what lies below must not move. */
  platz?: ReactNode
  /** A function, so that a start does not even read its code before. */
  children: () => ReactNode
}

/** What can wait until the picture stands that the screen was opened for. */
export function Danach({ platz, children }: Props) {
  const [steht, setSteht] = useState(false)
  // It goes on behind the very next picture: a plain effect would wait for all others first.
  useLayoutEffect(() => {
    const bild = requestAnimationFrame(() => setSteht(true))
    return () => cancelAnimationFrame(bild)
  }, [])
  return steht ? children() : platz
}
