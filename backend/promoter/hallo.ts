import type { Hallo } from '../../src/promoter/typen'
import { Abweisung } from '../Abweisung'
import { annehmen } from '../chats/anfrage'
import { blockiert, meineChats, zuZweit } from '../chats/chat'
import type { Mitglied } from '../mitglied'
import { hauptfoto } from '../profile/hauptfoto'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'

/** Whoever came by a friend's link and that friend may write to each other at once. */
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
    hallo: verbundene(zustand, ich)
      .filter(({ id }) => !imChat.has(id))
      .map(({ id, konto }) => ({
        user_id: id,
        name: konto.display_name,
        foto: hauptfoto(zustand, id) ?? undefined,
        rolle: ich.einlader?.mitglied === id ? 'einlader' : 'eingeladen',
        anfrage: false,
      })),
  })
})

hallo.post('/me/freundschaften/:id/chat', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const wer = verbundene(zustand, ich).find(({ id }) => id === c.req.param('id'))
  if (!wer) throw new Abweisung(404, 'Ihr seid noch nicht verbunden.')
  return c.json({ match_id: annehmen(zustand, { von: ich.id, an: wer.id }).id })
})

const verbundene = (zustand: Zustand, ich: Mitglied): Mitglied[] =>
  Object.values(zustand.mitglieder).filter(
    (wer) => (kamUeber(ich, wer) || kamUeber(wer, ich)) && !blockiert(zustand, ich.id, wer.id),
  )

/** An inviter whom the person only picked from a search has not given them anything. */
const kamUeber = ({ einlader }: Mitglied, { id }: Mitglied): boolean =>
  einlader?.mitglied === id && einlader.art === 'f' && einlader.kanal !== 'suche'
