import type { Gemeldet } from '@/platform/push/typen'
import { pushDaten } from './pushDaten'

/** A call rings for so long at most; its notification tells of it until then. */
export const KLINGELN_MS = 45_000

export interface Ort {
  match_id?: string
  raum?: string
  /** A call of two that rings no more. */
  anruf_id?: string
  /** A call of several. */
  gruppenanruf_id?: string
}

/** Whether a notification has nothing more to say once the member is in this chat or room, or has seen to this call. */
export function ueberholt(
  { daten, wann }: Gemeldet,
  { match_id, raum, anruf_id, gruppenanruf_id }: Ort,
  jetzt = Date.now(),
): boolean {
  const von = pushDaten(daten)
  if (von.gruppenanruf_id) return von.gruppenanruf_id === gruppenanruf_id
  if (anruf_id) return von.anruf_id === anruf_id
  const vomChat = Boolean(match_id) && [von.match_id, von.chat_id].includes(match_id)
  if (von.art === 'anruf') return vomChat && jetzt - wann > KLINGELN_MS
  return vomChat || (Boolean(raum) && von.raum === raum)
}

/** The chat or room that an address shows; none elsewhere, nor for one that can't be read. */
export function ortVon(weg: string): Ort | undefined {
  const [, art, teil = ''] = /^\/(chat|raum)\/([^/?#]+)/.exec(weg) ?? []
  if (!art) return undefined
  try {
    const id = decodeURIComponent(teil)
    return art === 'chat' ? { match_id: id } : { raum: id }
  } catch {
    return undefined
  }
}
