import { useCallback } from 'react'
import { pfad } from '@/shell/daten/pfad'
import type { Geladen } from '../verlauf/geladen'
import type { ChatVerlauf } from '../verlauf/typen'
import { useSeiten } from '../verlauf/useSeiten'
import { verlaufMischen } from './verlaufMischen'
import { vonZweien } from './vonZweien'

/** A chat between two as its screen shows it. */
export type Stand = Omit<ChatVerlauf, keyof Geladen> & Geladen

const ART = {
  takt: 5000,
  lesen: ({ nachrichten = [], geaendert, ...rest }: ChatVerlauf): Stand => ({
    // Without a time of its back end's, what came after the last message is all that it can tell.
    stand: 0,
    ...rest,
    nachrichten: nachrichten.map(vonZweien),
    ...(geaendert && { geaendert: geaendert.map(vonZweien) }),
  }),
  mischen: verlaufMischen,
}

/** The chat between the member and one other, kept up to date while its screen lives. */
export function useVerlauf(id: string) {
  const {
    daten,
    seiten,
    aktuell,
    verschlossen,
    fehler,
    status,
    laden,
    auffrischen,
    ersetzen,
    nachrichtAendern,
  } = useSeiten<ChatVerlauf, Stand>(pfad`/me/chats/${id}`, ART)

  const fixiertSetzen = useCallback(
    (neu: (fixiert: Stand['fixiert']) => Stand['fixiert']) =>
      ersetzen((verlauf) => verlauf && { ...verlauf, fixiert: neu(verlauf.fixiert) }),
    [ersetzen],
  )

  /** The member has deleted all of it for themselves: the next load begins anew. */
  const leeren = useCallback(async () => {
    await ersetzen((verlauf) => verlauf && { ...verlauf, nachrichten: [], frueher: false, stelle: undefined })
    await laden()
  }, [ersetzen, laden])

  // A request that was accepted is a chat of its own now; nothing else of its last reply counts.
  const umzug = daten?.match_id && String(daten.match_id) !== id ? String(daten.match_id) : undefined
  // There is no such chat, or none any more for this member.
  const weg = status === 404 && !umzug
  // Without a line nobody knows who is there.
  const verlauf = daten && status === 0 ? { ...daten, online: undefined, tippt: false } : daten
  return {
    verlauf: umzug ? undefined : verlauf,
    seiten: umzug ? undefined : seiten,
    umzug,
    verschlossen,
    weg,
    // A poll that fails is no news to the member: the next one tries again.
    fehler: aktuell && !weg ? '' : fehler,
    laden,
    auffrischen,
    leeren,
    fixiertSetzen,
    nachrichtAendern,
  }
}
