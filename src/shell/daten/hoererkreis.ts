/** Who wants to hear of changes to something that lives outside the screens. */
export function hoererkreis<T = void>() {
  const alle = new Set<(was: T) => void>()
  return {
    /** Until the returned function is called. */
    hoeren(einer: (was: T) => void) {
      alle.add(einer)
      return () => {
        alle.delete(einer)
      }
    },
    melden(was: T) {
      for (const einer of alle) einer(was)
    },
  }
}
