import { aufheben } from '../../friends/freundschaft'
import { getrennt } from '../../trennung'
import { modul } from '../../umgebung'
import { meineAnfrage, zurueckziehen } from '../anfragen/anfrage'
import { anderer, eigenes, meinChat } from '../chat'
import { ruhenLassen } from '../trennung/ruhen'

/** The end of what two have with each other. */
export const beenden = modul()

/** Nobody writes there any more. The other can still read it, and the member is rid of it. */
beenden.delete('/me/matches/:id', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const id = c.req.param('id')
  const anfrage = id.startsWith('anf_') ? meineAnfrage(zustand, ich, id.slice(4)) : undefined
  if (anfrage && !anfrage.chat) {
    if (anfrage.von === ich.id) zurueckziehen(zustand, anfrage)
    else anfrage.stand = 'abgelehnt'
    return c.json({ ok: true })
  }
  const chat = meinChat(zustand, ich, anfrage?.chat ?? id)
  const wer = anderer(zustand, chat, ich)
  if (!chat.ruht) delete eigenes(chat, wer).weg
  ruhenLassen(zustand, chat)
  eigenes(chat, ich).weg = true
  getrennt(zustand, 'ende', { wer: ich.id, mit: wer.id }, () => aufheben(zustand, ich.id, wer.id))
  return c.json({ ok: true })
})
