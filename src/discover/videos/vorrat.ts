import { hoererkreis } from '@/shell/daten/hoererkreis'

interface Wege<Film> {
  /** Answers where the film plays from. */
  holen: (film: Film, signal: AbortSignal) => Promise<string>
  loslassen: (uri: string) => void
}

/**
 * The films that come next, whole and on this device, so that they begin at once. One comes at a time, and only while
 * the one that plays has what it needs of the line.
 */
export function neuerVorrat<Film extends { id: string }>({ holen, loslassen }: Wege<Film>) {
  const { hoeren, melden } = hoererkreis()
  const da = new Map<string, string>()
  const gescheitert = new Set<string>()
  let gewollt: readonly Film[] = []
  let lauf: { id: string; abbruch: AbortController } | undefined
  let frei = false

  function weiter(): void {
    const film = gewollt.find(({ id }) => !da.has(id) && !gescheitert.has(id))
    if (lauf || !frei || !film) return
    const { id } = film
    const dieser = { id, abbruch: new AbortController() }
    lauf = dieser
    holen(film, dieser.abbruch.signal)
      .then(
        (uri) => {
          if (lauf !== dieser) return loslassen(uri)
          da.set(id, uri)
          melden()
        },
        // It plays from the line then.
        () => lauf === dieser && gescheitert.add(id),
      )
      .finally(() => {
        if (lauf !== dieser) return
        lauf = undefined
        weiter()
      })
  }

  return {
    hoeren,
    von: (id: string): string | undefined => da.get(id),
    /** Keeps these films where they are there, and fetches the second ones, in their order; all others go. */
    wollen(behalten: readonly string[], naechste: readonly Film[]): void {
      const bleiben = [...behalten, ...naechste.map(({ id }) => id)]
      gewollt = naechste
      frei = false
      if (lauf && !naechste.some(({ id }) => id === lauf?.id)) {
        lauf.abbruch.abort()
        lauf = undefined
      }
      for (const [id, uri] of da) {
        if (bleiben.includes(id)) continue
        da.delete(id)
        loslassen(uri)
      }
      gescheitert.clear()
    },
    /** The film that plays has enough. */
    frei(): void {
      frei = true
      weiter()
    },
  }
}
