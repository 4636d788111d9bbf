import { abfragen } from '@/shell/daten/abfragen'
import { useDaten } from '@/shell/daten/useDaten'
import { useKonto } from '@/shell/konto/KontoProvider'
import type { Gegenueber } from '../verlauf/typen'
import type { Posteingang } from '../zeile/typen'

const WEG = '/me/posteingang'

/**
 * With whom the member talks, as the back end tells it: an address could name anybody. The inbox knows them before
 * the chat has loaded, and where its record leaves them out.
 */
export function useGegenueber(id: string, anderer?: Gegenueber): Gegenueber {
  const { token } = useKonto()
  const { daten } = useDaten<Posteingang>(anderer && anderer.name === undefined ? WEG : null)
  if (anderer?.name !== undefined) return anderer
  const { chats = [], anfragen = [] } = daten ?? abfragen.getQueryData<Posteingang>([token, WEG]) ?? {}
  const zeile = [...chats, ...anfragen].find(({ chat_id }) => chat_id === id)
  return { user: zeile?.user_id, name: zeile?.name, foto: zeile?.foto }
}
