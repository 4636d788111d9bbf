const letzte = new Map<string, Promise<unknown>>()

/** Runs the actions of one name in the order they came, each after the end of the one before. */
export function nacheinander<T>(name: string, aktion: () => Promise<T>): Promise<T> {
  const dran = (letzte.get(name) ?? Promise.resolve()).then(aktion, aktion)
  letzte.set(name, dran)
  const aufraeumen = () => {
    if (letzte.get(name) === dran) letzte.delete(name)
  }
  dran.then(aufraeumen, aufraeumen)
  return dran
}
