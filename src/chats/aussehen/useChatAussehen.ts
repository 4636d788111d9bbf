import { useDarstellung } from '@/shell/aussehen/darstellung'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import type { Wirksam } from '@/shell/typen'
import { wirksamVon } from './farben'
import type { ChatAussehen } from './typen'

const PRUEFUNG_MS = 5000

/** Also lets it load whenever the app comes back in sight: the member may have another device. */
const SONST_MS = 10 * 60_000

/** How the member sees a chat. The key is the chat's id, for a group "g:" and the room's; without one nothing loads. */
export function useChatAussehen(schluessel: string) {
  const funktionen = useFunktionen()
  const an = funktionen.an('chat_aussehen') || funktionen.an('darstellung_waehlen')
  const satz = useDaten<ChatAussehen>(an && schluessel ? pfad`/me/chat-aussehen?chat=${schluessel}` : null, {
    alle: (stand) => (stand?.pruefung === 'review' ? PRUEFUNG_MS : SONST_MS),
  })
  return { an, aussehen: satz.daten, satz }
}

/**
 * What comes of it. A chat for which nothing was chosen looks like all others, also while its record still tells how
 * they looked before.
 */
export function useWirksam(schluessel = ''): Wirksam | null | undefined {
  const alle = useDarstellung()
  const { aussehen } = useChatAussehen(schluessel)
  const gewaehlt = aussehen?.farbe || aussehen?.hintergrund
  return gewaehlt || !alle ? wirksamVon(aussehen) : alle
}

/** Saves a change to the appearance of one chat, as it stands. */
export const aussehenSetzen = (
  chat: string,
  { farbe = '', hintergrund = '' }: Pick<ChatAussehen, 'farbe' | 'hintergrund'>,
): Promise<ChatAussehen> => api('/me/chat-aussehen', 'PUT', { chat, farbe, hintergrund })
