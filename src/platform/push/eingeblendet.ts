import type { Gemeldet } from './typen'

/** What the app shows by itself where no system does. */
let gezeigte: readonly Gemeldet[] = []
let regel = (_daten: unknown): 'ganz' | 'liste' | 'nicht' => 'ganz'

function kreis<T>() {
  const alle = new Set<(was: T) => void>()
  const hoeren = (einer: (was: T) => void) => {
    alle.add(einer)
    return () => void alle.delete(einer)
  }
  const melden = (was: T) => {
    for (const einer of alle) einer(was)
  }
  return { hoeren, melden }
}
const aenderung = kreis<void>()
const ankunft = kreis<unknown>()

function setzen(neu: readonly Gemeldet[]): void {
  gezeigte = neu
  aenderung.melden()
}

export const eingeblendet = {
  alle: () => gezeigte,
  hoeren: aenderung.hoeren,
  kommen(neue: readonly Gemeldet[]) {
    for (const { daten } of neue) ankunft.melden(daten)
    const offene = neue.filter(({ daten }) => regel(daten) === 'ganz')
    if (offene.length) setzen([...gezeigte, ...offene])
  },
  weg: (kennung: string) => setzen(gezeigte.filter((eine) => eine.kennung !== kennung)),
  leeren: () => setzen([]),
  regeln(neue: typeof regel) {
    regel = neue
  },
  beiAnkunft: ankunft.hoeren,
}
