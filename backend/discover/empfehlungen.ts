import type { GeoeffneteEmpfehlung, Nachricht } from '../../src/chats/typen'
import { Abweisung } from '../Abweisung'
import { anderer, meinChat, meineNachricht, schreibenPruefen } from '../chats/chat'
import { nachrichtFuer, senden } from '../chats/nachricht'
import { sendenPruefen } from '../chats/schreiben/sendenPruefen'
import { freundeVon } from '../friends/freundschaft'
import { text } from '../lesen'
import { t } from '../texte'
import { koerper, modul } from '../umgebung'
import { antwortenVon, deckVon } from './deck'
import { kennt } from './empfehlung'
import { neueFuer } from './zeigbar'

/** Friends whom members introduce to each other. */
export const empfehlungen = modul()

empfehlungen.post('/me/chats/:id/empfehlen', async (c) => {
  const { user_id } = await koerper<{ user_id: string }>(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const chat = meinChat(zustand, ich, c.req.param('id'))
  schreibenPruefen(zustand, chat, ich)
  const wer = text(user_id)
  const an = anderer(zustand, chat, ich).id
  if (!freundeVon(zustand, ich.id).includes(wer) || !neueFuer(zustand, an)(wer)) {
    throw new Abweisung(409, t('abw.empfehlen', 'Diese Person möchte gerade nicht vorgestellt werden.'))
  }
  sendenPruefen(c)
  const neu = senden(zustand, chat, ich.id, { empfohlen: wer })
  return c.json<Nachricht>(nachrichtFuer(zustand, chat, ich, neu))
})

/** The person lies on top of the reader's deck from then on. */
empfehlungen.post('/me/empfehlungen/:nachricht/oeffnen', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const { von, empfohlen } = meineNachricht(zustand, ich, c.req.param('nachricht')).nachricht
  if (empfohlen && kennt(zustand, ich.id, empfohlen)) {
    return c.json<GeoeffneteEmpfehlung>({ user_id: empfohlen, bekannt: true })
  }
  if (!empfohlen || von === ich.id || !neueFuer(zustand, ich.id)(empfohlen)) {
    throw new Abweisung(404, t('gc.empf_weg', 'Dieses Profil ist nicht mehr verfügbar.'))
  }
  // Whoever wants to see somebody anew takes an earlier no back.
  const antworten = antwortenVon(zustand, ich.id)
  if (antworten[empfohlen]?.art === 'nein') delete antworten[empfohlen]
  const deck = deckVon(zustand, ich.id)
  deck.oben = [empfohlen, ...deck.oben.filter((einer) => einer !== empfohlen)]
  return c.json<GeoeffneteEmpfehlung>({ user_id: empfohlen })
})
