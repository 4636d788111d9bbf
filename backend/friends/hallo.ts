import type { Hallo } from '../../src/promoter/typen'
import { blockiert, meineChats, zuZweit } from '../chats/chat'
import { hauptfoto } from '../profile/hauptfoto'
import { kamUeberEinander } from '../promoter/kamUeber'
import { modul } from '../umgebung'
import { status } from './freundschaft'
import { geht } from './zeigen'

/** Whom the member could greet: who came by a friend's link, and that friend. */
export const hallo = modul()

hallo.get('/me/freundschaften/hallo', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const imChat = new Set(
    meineChats(zustand, ich)
      .filter(zuZweit)
      .flatMap(({ leute }) => leute),
  )
  return c.json<Hallo>({
    hallo: Object.values(zustand.mitglieder)
      .filter((wer) => kamUeberEinander(ich, wer) && !blockiert(zustand, ich.id, wer.id))
      .filter(({ id }) => !imChat.has(id) && !geht(zustand, id))
      .map(({ id, konto }) => ({
        user_id: id,
        name: konto.display_name,
        foto: hauptfoto(zustand, id) ?? undefined,
        rolle: ich.einlader?.mitglied === id ? 'einlader' : 'eingeladen',
        anfrage: status(zustand, ich.id, id) === 'an_mich',
      })),
  })
})
