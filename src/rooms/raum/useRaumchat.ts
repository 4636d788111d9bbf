import { useCallback } from 'react'
import type { Nachricht, NachrichtId } from '@/chats/typen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import type { Raumchat, Raumnachricht } from '../typen'

const TAKT_MS = 6000

/** A room's chat as the talk shows it. */
export type Stand = Omit<Raumchat, 'nachrichten'> & { nachrichten: Nachricht[] }

/** The chat of a room. Every load brings it whole; messages that stay the same keep their identity. */
export function useRaumchat(raum: string) {
  const { daten, fehler, status, neuLaden, ersetzen } = useDaten<Stand>(pfad`/me/raumchats/${raum}`, {
    alle: (daten) => (daten ? TAKT_MS : undefined),
    laden: async () => vomRaum(await api<Raumchat>(pfad`/me/raumchats/${raum}`)),
  })

  /** Takes a reply that holds the chat; any other tells only that there is something new. */
  const angekommen = useCallback(
    async (antwort?: unknown) => {
      if (istRaumchat(antwort)) await ersetzen(() => vomRaum(antwort))
      else await neuLaden()
    },
    [ersetzen, neuLaden],
  )

  const nachrichtAendern = useCallback(
    (welche: NachrichtId, neu: Partial<Nachricht>) =>
      ersetzen(
        (stand) =>
          stand && {
            ...stand,
            nachrichten: stand.nachrichten.map((eine) => (eine.id === welche ? { ...eine, ...neu } : eine)),
          },
      ),
    [ersetzen],
  )

  return { stand: daten, fehler, status, angekommen, nachrichtAendern }
}

const istRaumchat = (antwort: unknown): antwort is Raumchat =>
  typeof antwort === 'object' && antwort !== null && 'nachrichten' in antwort

const vomRaum = ({ nachrichten, ...rest }: Raumchat): Stand => ({
  ...rest,
  nachrichten: nachrichten.map(({ wann, ...nachricht }: Raumnachricht) => ({ ...nachricht, at: wann })),
})
