import { sprache } from '@/shell/texte'

interface Stand<T> {
  sprache: string
  laden: Promise<T>
  /** What it brought, once it is there. */
  wert?: T
  /** From then on another caller tries again. */
  bis: number
}

interface Optionen<T> {
  holen: (sprache: string) => Promise<T>
  /** Stands in after a failure; gets what was there before. */
  ersatz: (vorher: T | undefined) => T
  /** So long a failure holds. */
  fehlerMs: number
}

/** Loads a record once for each language, however many ask. It never fails. */
export function neuerLader<T>({ holen, ersatz, fehlerMs }: Optionen<T>) {
  let stand: Stand<T> | undefined

  function laden(neu = false): Promise<T> {
    if (!neu && stand?.sprache === sprache && Date.now() < stand.bis) return stand.laden
    const vorher = stand
    const dieser: Stand<T> = { sprache, laden: holen(sprache), bis: Number.POSITIVE_INFINITY }
    dieser.laden = dieser.laden
      .catch(async () => {
        dieser.bis = Date.now() + fehlerMs
        return ersatz(await vorher?.laden)
      })
      .then((wert) => {
        dieser.wert = wert
        return wert
      })
    stand = dieser
    return dieser.laden
  }

  return { laden, jetzt: () => (stand?.sprache === sprache ? stand.wert : undefined) }
}
