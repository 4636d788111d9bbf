import { ruhe } from '@/platform/app/nachladen'
import { abfragen } from './abfragen'

/** A call must ring on the slowest line too. */
const SPAETESTENS_MS = 3000

/** Comes once the first screen stands with its records: what nobody waits for begins then. */
export const erstesBild = (): Promise<unknown> => {
  bild ??= gezeichnet().then(ruhe)
  return bild
}

let bild: Promise<unknown> | undefined

const gezeichnet = () =>
  new Promise<void>((weiter) => {
    const cache = abfragen.getQueryCache()
    const fertig = () => {
      clearTimeout(uhr)
      ende()
      weiter()
    }
    const uhr = setTimeout(fertig, SPAETESTENS_MS)
    const ende = cache.subscribe(() => {
      // The account's switches are there before any screen, and so may be what the first one shows.
      const da = cache
        .getAll()
        .some((eine) => eine.queryKey[0] !== 'funktionen' && eine.state.data && eine.getObserversCount())
      if (da && !abfragen.isFetching()) fertig()
    })
  })
