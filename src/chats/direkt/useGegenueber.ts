import { abfragen } from '@/shell/daten/abfragen'
import { useKonto } from '@/shell/konto/KontoProvider'
import type { Gegenueber } from '../verlauf/typen'
import { POSTEINGANG, useEingang } from '../zeile/eingang'
import type { Posteingang } from '../zeile/typen'
import type { Stand } from './useVerlauf'

/**
 * With whom the member talks, as the back end tells it: an address could name anybody. The inbox knows them before
 * the chat has loaded, and where its record leaves them out.
 */
export function useGegenueber(id: string, verlauf?: Pick<Stand, 'anderer'>): Gegenueber {
  const { token } = useKonto()
  const { name, user, foto } = verlauf?.anderer ?? {}
  const { daten } = useEingang(verlauf !== undefined && name === undefined)
  if (name !== undefined) return { user, name, foto }
  const { chats = [], anfragen = [] } =
    daten ?? abfragen.getQueryData<Posteingang>([token, POSTEINGANG]) ?? {}
  const zeile = [...chats, ...anfragen].find(({ chat_id }) => chat_id === id)
  return { user: zeile?.user_id, name: zeile?.name, foto: zeile?.foto }
}
