import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { kennt } from '@/shell/daten/senden/kenntnis'
import { neuerName } from '@/shell/daten/senden/neuerName'
import { ersteAntwort } from './ersteAntwort'

const PAUSE_MS = 1000

/** There is no line, or the back end has trouble: a later try may do. */
export const voruebergehend = (grund: unknown): boolean =>
  grund instanceof ApiFehler && (grund.status === 0 || grund.status >= 500)

/**
 * Brings to the back end what a call depends on, such as an offer, without which both would wait: also past lost replies,
 * for as long as `nochOffen` says.
 */
export async function zustellen<T>(
  weg: string,
  was: object | undefined,
  nochOffen: () => boolean,
): Promise<T | undefined> {
  const senden = gleicher<T>(weg, was)
  while (nochOffen()) {
    try {
      return await senden()
    } catch (grund) {
      if (!voruebergehend(grund)) throw grund
      await new Promise((weiter) => setTimeout(weiter, PAUSE_MS))
    }
  }
  return undefined
}

/**
 * Begins a call or joins one. A lost reply leaves nobody ringing without a caller, and who has no line soon hears of it.
 * `gemeinsam`: it leads into the one call of several that runs, as often as one asks.
 */
export async function beginnen<T>(weg: string, was?: object, gemeinsam = false): Promise<T> {
  const senden = gleicher<T>(weg, was)
  try {
    return await senden()
  } catch (grund) {
    if (!voruebergehend(grund) || !(gemeinsam || zaehltEinmal())) throw grund
    return senden()
  }
}

/** Where a name counts once, the same may go out again, even twice at a time. */
const zaehltEinmal = () => kennt('X-Velun-Vorgang')

/** Each time that it is called it is the same call. */
function gleicher<T>(weg: string, was?: object): () => Promise<T> {
  const name = neuerName()
  const senden = (abbruch?: AbortSignal) => api<T>(weg, 'POST', was, { name, abbruch })
  return () => (zaehltEinmal() ? ersteAntwort(senden) : senden())
}
