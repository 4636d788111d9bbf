/** Keeps where the keyboard is; the answer brings it back there, unless it has found another place. */
export function fokusMerken(): () => void {
  // A mouse or finger needs no way back.
  const hier = document.querySelector<HTMLElement>(':focus-visible')
  return () => {
    if (document.activeElement === document.body) hier?.focus()
  }
}
