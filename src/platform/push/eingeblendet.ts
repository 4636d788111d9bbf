import type { Gemeldet, Vordergrund } from './typen'

/** What the app shows by itself where no system does. */
let gezeigte: readonly Gemeldet[] = []
let regel = (_daten: unknown): Vordergrund => 'ganz'
/** The one that the member is answering. */
let beantwortet = ''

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
const bleibtVorn = ({ kennung, daten }: Gemeldet) => kennung === beantwortet || regel(daten) === 'vorn'

const aenderung = kreis<void>()
const ankunft = kreis<unknown>()

function setzen(neu: readonly Gemeldet[]): void {
  gezeigte = neu
  aenderung.melden()
}

export const eingeblendet = {
  /** The last one lies in front. */
  alle: () => gezeigte,
  hoeren: aenderung.hoeren,
  kommen(neue: readonly Gemeldet[]) {
    for (const { daten } of neue) ankunft.melden(daten)
    const offene = neue.filter(({ daten }) => ['ganz', 'vorn'].includes(regel(daten)))
    if (!offene.length) return
    const alle = [...gezeigte, ...offene]
    const neueste = alle.findLast((eine) => !bleibtVorn(eine))
    setzen([...(neueste ? [neueste] : []), ...alle.filter(bleibtVorn)])
  },
  /** No later one covers it, until the answer is called. */
  beantworten(kennung: string) {
    beantwortet = kennung
    return () => {
      beantwortet = ''
    }
  },
  weg: (kennung: string) => setzen(gezeigte.filter((eine) => eine.kennung !== kennung)),
  leeren: () => setzen([]),
  regeln(neue: typeof regel) {
    regel = neue
  },
  beiAnkunft: ankunft.hoeren,
}
