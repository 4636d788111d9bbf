import type { Erwaehnbare } from '../../src/chats/typen'
import type { MediumGesendet } from '../../src/media/typen'
import type { Kundenraum, Raumchat } from '../../src/rooms/typen'
import { Abweisung } from '../Abweisung'
import { beilageLesen } from '../chats/beilagen/beilagen'
import { nameVon } from '../chats/bescheid'
import { blockiert, meinChat, nachrichtIn } from '../chats/chat'
import { leeren, senden } from '../chats/nachricht'
import { schlossPruefen } from '../chats/schloss'
import { melden } from '../chats/schutz'
import { istStelle, seite, wunschVon } from '../chats/seite'
import { handyPruefen, sendenPruefen } from '../chats/sendenPruefen'
import { sendungPruefen, versandPruefen } from '../chats/textPruefen'
import { timerSetzen } from '../chats/timer'
import type { Chat, Gespeichert } from '../chats/typen'
import { eigenePruefen, reagieren, umschreiben } from '../chats/umgang'
import { zahl } from '../lesen'
import { mediumAnnehmen } from '../media/chatmedien/annehmen'
import { mediumSenden } from '../media/chatmedien/mediumSenden'
import { dokumentAnnehmen, dokumentSenden } from '../media/dokumente/annehmen'
import { t } from '../texte'
import { type Anfrage, koerper, modul } from '../umgebung'
import { raumchat, raumnachricht } from './raumchat'

/** The chats of rooms and of groups of friends. */
export const raumchats = modul()

const istRaum = ({ art }: Pick<Chat, 'art'>): boolean => art === 'thema' || art === 'gruppe'

raumchats.get('/me/raumchats/:raum', (c) => {
  const { zustand, ich, chat } = hier(c)
  schlossPruefen(c, chat)
  const wunsch = wunschVon(c)
  if (!istStelle(wunsch)) return stand(c)
  return c.json(seite(chat, ich, wunsch, (eine) => raumnachricht(zustand, chat, ich, eine)))
})

raumchats.post('/me/raumchats/:raum/senden', async (c) => {
  const { zustand, ich, chat } = hier(c)
  const { antwort_auf, erwaehnt, ...rest } = await koerper<Record<string, unknown>>(c)
  const neu = sendungPruefen(rest)
  sendenPruefen(c)
  senden(zustand, chat, ich.id, {
    ...neu,
    antwortAuf: nachrichtIn(chat, zahl(antwort_auf))?.id,
    erwaehnt: erwaehnbar(c)
      .filter(
        ({ nr, name }) => Array.isArray(erwaehnt) && erwaehnt.includes(nr) && neu.text.includes(`@${name}`),
      )
      .map(({ wer }) => wer),
  })
  return stand(c)
})

raumchats.post('/me/raumchats/:raum/beilage', async (c) => {
  const { zustand, ich, chat } = hier(c)
  const gesendet = await koerper<Record<string, unknown>>(c)
  const neu = { beilage: beilageLesen(c, chat, gesendet), versand: versandPruefen(gesendet.versand) }
  sendenPruefen(c)
  senden(zustand, chat, ich.id, neu)
  return stand(c)
})

raumchats.put('/me/raumchats/:raum/timer', async (c) => {
  const { sekunden } = await koerper<{ sekunden: number }>(c)
  const { zustand, ich, chat } = hier(c)
  sendenPruefen(c)
  timerSetzen(zustand, chat, ich, sekunden)
  return stand(c)
})

raumchats.post('/me/raumchats/:raum/medium', async (c) => {
  hier(c)
  handyPruefen(c)
  const angenommen = await mediumAnnehmen(c)
  const { zustand, ich, chat } = hier(c)
  const medium = mediumSenden(c, chat, angenommen)
  return c.json<MediumGesendet & Raumchat>({ medium, ...raumchat(zustand, chat, ich, wunschVon(c)) })
})

raumchats.post('/me/raumchats/:raum/dokument', async (c) => {
  // Among strangers nobody knows whose file they open.
  if (hier(c).chat.art === 'thema')
    throw new Abweisung(400, t('abw.beilage', 'Das geht in diesem Chat nicht.'))
  handyPruefen(c)
  const angenommen = await dokumentAnnehmen(c)
  dokumentSenden(c, hier(c).chat, angenommen)
  return stand(c)
})

raumchats.patch('/me/raumchats/:raum/nachrichten/:id', async (c) => {
  const { text } = await koerper<{ text: string }>(c)
  const { zustand, ich, chat } = hier(c)
  umschreiben(zustand, diese(chat, c.req.param('id')), ich, text)
  return c.json({ ok: true })
})

raumchats.delete('/me/raumchats/:raum/nachrichten/:id', (c) => {
  const { zustand, ich, chat } = hier(c)
  const nachricht = diese(chat, c.req.param('id'))
  eigenePruefen(
    nachricht,
    ich,
    t('abw.loeschen_fremd', 'Für alle löschen kannst du nur deine eigenen Nachrichten.'),
  )
  leeren(zustand, chat, nachricht)
  return c.json({ ok: true })
})

raumchats.post('/me/raumchats/:raum/reaktion', async (c) => {
  const { nachricht_id, emoji } = await koerper<{ nachricht_id: number; emoji: string }>(c)
  const { zustand, ich, chat } = hier(c)
  return c.json(reagieren(zustand, chat, diese(chat, nachricht_id), ich, emoji))
})

/** The words reported go along: their author may change them later. */
raumchats.post('/me/raumchats/:raum/melden', async (c) => {
  const { nachricht_id, grund } = await koerper<{ nachricht_id: number; grund: string }>(c)
  const { ich, chat } = hier(c)
  const { von, text } = diese(chat, nachricht_id)
  if (von === ich.id) throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
  melden(c, von, grund, text)
  return c.json({ ok: true })
})

raumchats.get('/me/raumchats/:raum/erwaehnbar', (c) =>
  c.json<Erwaehnbare>({ leute: erwaehnbar(c).map(({ name, nr }) => ({ name, nr })) }),
)

raumchats.get('/me/kunden-raeume/:nummer', (c) => {
  const chat = meinChat(c.get('zustand'), c.get('ich'), `k_${c.req.param('nummer')}`, istRaum)
  const { name = '', leute, art } = chat
  return c.json<Kundenraum>({ name, mitglieder: leute.length, drin: true, gruppe: art === 'gruppe' })
})

type Hier = Anfrage<'/me/raumchats/:raum'>

function hier(c: Hier) {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  return { zustand, ich, chat: meinChat(zustand, ich, c.req.param('raum'), istRaum) }
}

function stand(c: Hier) {
  const { zustand, ich, chat } = hier(c)
  return c.json<Raumchat>(raumchat(zustand, chat, ich, wunschVon(c)))
}

/** A message that is still there, by its id from outside. */
function diese(chat: Chat, id: unknown): Gespeichert {
  const nachricht = nachrichtIn(chat, zahl(id))
  if (!nachricht || nachricht.geloescht)
    throw new Abweisung(404, t('abw.nachricht_weg', 'Diese Nachricht gibt es nicht mehr.'))
  return nachricht
}

/** The others, numbered in the order in which they came. */
function erwaehnbar(c: Hier) {
  const { zustand, ich, chat } = hier(c)
  return chat.leute
    .map((wer, nr) => ({ wer, nr, name: nameVon(zustand, wer) }))
    .filter(({ wer }) => wer !== ich.id && !blockiert(zustand, ich.id, wer))
}
