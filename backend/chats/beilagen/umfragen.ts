import type { UmfrageBeilage } from '../../../src/chats/beilage/typen'
import { Abweisung } from '../../Abweisung'
import { finden } from '../../finden'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { meinChat, mitmachenPruefen } from '../chat'
import { codePruefen } from '../schloss'
import { beilageGeaendert, beilageVor } from './beilageGeaendert'
import { abstimmen, umfrageFuer } from './umfrageBeilage'

export const umfragen = modul()

umfragen.post('/me/chat-umfragen/:id/stimme', async (c) => {
  const { antwort_id } = await koerper<{ antwort_id: string }>(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const id = c.req.param('id')
  const umfrage = finden(zustand.chats.umfragen, id)
  const chat = meinChat(zustand, ich, umfrage.chat, () => true)
  codePruefen(c, chat)
  if (!beilageVor(zustand, ich.id, chat.id, id)) {
    throw new Abweisung(404, t('abw.nachricht_weg', 'Diese Nachricht gibt es nicht mehr.'))
  }
  mitmachenPruefen(zustand, chat, ich)
  abstimmen(umfrage, ich.id, antwort_id)
  beilageGeaendert(zustand, chat.id, id)
  return c.json<UmfrageBeilage>(umfrageFuer(zustand, ich.id, id))
})
