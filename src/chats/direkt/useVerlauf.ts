import { useCallback, useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { binnen } from '../binnen'
import type { ChatVerlauf, Nachricht, NachrichtId } from '../typen'
import { verlaufMischen } from './verlaufMischen'
import { vonZweien } from './vonZweien'

const TAKT_MS = 5000

/** So long a poll may hold back the next. */
const GEDULD_MS = 20_000

/** A chat as its screen keeps it, with the time of its last full load. */
type Stand = ChatVerlauf & { ganzAm: number }

/** The chat between the member and one of this name, kept up to date while its screen lives. */
export function useVerlauf(id: string, name = '') {
  // A record from an earlier visit shows at once, but only a full load since then tells who may write.
  const [geoeffnet] = useState(Date.now)

  const { daten, fehler, neuLaden, ersetzen } = useDaten<Stand>(pfad`/me/chats/${id}`, {
    alle: TAKT_MS,
    laden: async (bisher) => {
      const ganzAm = Date.now()
      const weg = bisher && bisher.ganzAm >= geoeffnet && wegNachNeuem(id, bisher)
      if (!weg) return { ...vonZweien(await api<ChatVerlauf>(pfad`/me/chats/${id}`), name), ganzAm }
      // A poll that fails is no news to the member: the next one tries again.
      const neues = await binnen(GEDULD_MS, api<ChatVerlauf>(weg)).catch(() => undefined)
      return neues ? verlaufMischen(bisher, vonZweien(neues, name)) : bisher
    },
  })

  const verlaufAendern = useCallback(
    (neu: (verlauf: ChatVerlauf) => Partial<ChatVerlauf>) =>
      ersetzen((verlauf) => verlauf && { ...verlauf, ...neu(verlauf) }),
    [ersetzen],
  )

  const nachrichtAendern = useCallback(
    (welche: NachrichtId, neu: (nachricht: Nachricht) => Nachricht) =>
      verlaufAendern(({ nachrichten }) => ({
        nachrichten: nachrichten.map((eine) => (eine.id === welche ? neu(eine) : eine)),
      })),
    [verlaufAendern],
  )

  // A request that was accepted is a chat of its own now; nothing else of its last reply counts.
  const umzug = daten?.match_id && String(daten.match_id) !== id ? String(daten.match_id) : undefined
  return {
    verlauf: umzug ? undefined : daten,
    umzug,
    fehler,
    laden: neuLaden,
    verlaufAendern,
    nachrichtAendern,
  }
}

/** A request's few messages have no ids that one could go on from: it always comes whole. */
function wegNachNeuem(id: string, { nachrichten, stand }: ChatVerlauf): string | undefined {
  const nach = nachrichten.at(-1)?.id
  if (typeof nach !== 'number') return undefined
  const weg = pfad`/me/chats/${id}?nach=${nach}`
  return stand === undefined ? weg : weg + pfad`&stand=${stand}`
}
