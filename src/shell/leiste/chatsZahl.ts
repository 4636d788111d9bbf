import { abfragen } from '../daten/abfragen'
import { useDaten } from '../daten/useDaten'
import { tokenLesen } from '../konto/token'
import type { PosteingangZahl } from '../typen'

const WEG = '/me/posteingang/zahl'
const ALLE_MS = 30_000

/** How many chats hold unread messages. Polls while mounted, so the tab bar alone may use it. */
export function useChatsZahl(): number {
  return useDaten<PosteingangZahl>(WEG, { alle: ALLE_MS }).daten?.ungelesen ?? 0
}

/** How many status posts of others are new; of the same record. */
export const useStatusZahl = (): number => useDaten<PosteingangZahl>(WEG).daten?.status_neu ?? 0

/** How many calls the member has missed; of the same record. */
export const useVerpassteAnrufe = (): number => useDaten<PosteingangZahl>(WEG).daten?.anrufe_verpasst ?? 0

/** Loads both counts now, where the tab bar shows them. */
export const chatsZahlLaden = (): Promise<void> =>
  abfragen.refetchQueries({ type: 'active', predicate: ({ queryKey }) => queryKey[1] === WEG })

/** Puts the count that came with the inbox into the tab bar. */
export const chatsZahlSetzen = (ungelesen = 0): Promise<void> => setzen({ ungelesen })

/** The same with the one of the status feed. */
export const statusZahlSetzen = (status_neu: number): Promise<void> => setzen({ status_neu })

async function setzen(neu: Partial<PosteingangZahl>): Promise<void> {
  const queryKey = [await tokenLesen(), WEG]
  abfragen.setQueryData<Partial<PosteingangZahl>>(queryKey, (bisher) => ({ ...bisher, ...neu }))
}
