const wartende: (() => void)[] = []

/** Gives work that is felt under the finger a frame of its own, in turn: two pieces in one would hold it up. */
export function eigenesBild(tun: () => void): void {
  if (wartende.push(tun) === 1) requestAnimationFrame(naechstes)
}

function naechstes(): void {
  try {
    wartende[0]?.()
  } finally {
    // Only now: what it asks for itself must wait for the next frame.
    wartende.shift()
    if (wartende.length) requestAnimationFrame(naechstes)
  }
}
