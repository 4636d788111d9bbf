/** Who wants to hear of changes to something that lives outside the screens. */
export function hoererkreis() {
  const alle = new Set<() => void>()
  return {
    /** Until the returned function is called. */
    hoeren(einer: () => void) {
      alle.add(einer)
      return () => {
        alle.delete(einer)
      }
    },
    melden() {
      for (const einer of alle) einer()
    },
  }
}
