import { BEARBEITEN_MS } from '../../src/chats/grenzen'
import type { NachrichtInfo } from '../../src/chats/typen'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { istSprache } from '../../src/texts/sprachen'
import { Abweisung } from '../Abweisung'
import { meins } from '../profile/meinProfil'
import { jetzt } from '../uhr'
import { type Anfrage, koerper, modul } from '../umgebung'
import { bescheidGeben } from './bescheid'
import { beideWollen, meineNachricht, schreibenPruefen } from './chat'
import { fixierte } from './fixierte'
import { leeren, reaktionen } from './nachricht'
import { textPruefen } from './textPruefen'
import { uebersetzen } from './uebersetzen'

/** An emoji of several code points, or the name of a picture. */
const REAKTION_MAX = 40

/** What members do with the messages of their chats. */
export const nachrichten = modul()

nachrichten.patch('/me/nachrichten/:id', async (c) => {
  const { nachricht } = eigene(c, 'Du kannst nur deine eigenen Nachrichten bearbeiten.')
  const { text } = await koerper<{ text: string }>(c)
  if (jetzt() - nachricht.at > BEARBEITEN_MS) {
    throw new Abweisung(403, 'Bearbeiten geht nur in den ersten 15 Minuten.')
  }
  Object.assign(nachricht, { text: textPruefen(text), bearbeitet: true, geaendert: jetzt() })
  delete nachricht.uebersetztFuer
  return c.json({ text: nachricht.text, bearbeitet: true })
})

nachrichten.delete('/me/nachrichten/:id', (c) => {
  const fuer = c.req.query('fuer')
  if (fuer === 'mich') {
    const { ich, nachricht } = diese(c)
    nachricht.entferntVon[ich.id] = jetzt()
  } else if (fuer === 'alle') {
    const { chat, nachricht } = eigene(c, 'Für alle löschen kannst du nur deine eigenen Nachrichten.')
    leeren(chat, nachricht)
  } else {
    throw new Abweisung(400, 'Für wen soll die Nachricht gelöscht werden?')
  }
  return c.json({ ok: true })
})

nachrichten.post('/me/nachrichten/:id/reaktion', async (c) => {
  const { chat, ich, nachricht } = gemeinsame(c)
  const { emoji } = await koerper<{ emoji: string }>(c)
  if (typeof emoji !== 'string' || !emoji || emoji.length > REAKTION_MAX) {
    throw new Abweisung(400, 'Diese Reaktion gibt es nicht.')
  }
  // The same one again takes it back.
  if (nachricht.reaktionen[ich.id] === emoji) delete nachricht.reaktionen[ich.id]
  else {
    nachricht.reaktionen[ich.id] = emoji
    const text = `${ich.konto.display_name} hat auf deine Nachricht reagiert.`
    if (nachricht.von !== ich.id) bescheidGeben(c.get('zustand'), chat, nachricht.von, 'reaktion', text)
  }
  nachricht.geaendert = jetzt()
  return c.json({ reaktionen_n: reaktionen(nachricht, ich) })
})

nachrichten.post('/me/nachrichten/:id/fixieren', async (c) => {
  const { chat, ich, nachricht } = gemeinsame(c)
  const { an } = await koerper<{ an: boolean }>(c)
  const andere = chat.fixiert.filter((id) => id !== nachricht.id)
  chat.fixiert = an === true ? [nachricht.id, ...andere] : andere
  return c.json({ fixiert_liste: fixierte(chat, ich) })
})

/** Only the member sees their stars. */
nachrichten.post('/me/nachrichten/:id/markieren', async (c) => {
  const { ich, nachricht } = diese(c)
  const { an } = await koerper<{ an: boolean }>(c)
  const markiert = an === true && !nachricht.geloescht
  const andere = nachricht.markiertVon.filter((wer) => wer !== ich.id)
  nachricht.markiertVon = markiert ? [...andere, ich.id] : andere
  return c.json({ markiert })
})

nachrichten.post('/me/nachrichten/:id/uebersetzen', async (c) => {
  const { ich, nachricht } = diese(c)
  const { ziel } = await koerper<{ ziel: string }>(c)
  if (!meins(c).einwilligungen.ki) {
    throw new Abweisung(403, 'Übersetzen braucht die KI-Einwilligung.')
  }
  if (!istSprache(ziel)) throw new Abweisung(400, 'Diese Sprache kennen wir nicht.')
  const text = uebersetzen(nachricht.text, ziel)
  const bisher = nachricht.uebersetztFuer
  nachricht.uebersetztFuer = { ...bisher, [ich.id]: { ...bisher?.[ich.id], [ziel]: text } }
  return c.json({ text })
})

nachrichten.get('/me/nachrichten/:id/info', (c) => {
  const { chat, ich, nachricht } = diese(c)
  if (nachricht.von !== ich.id) throw new Abweisung(403, 'Das steht nur bei deinen eigenen Nachrichten.')
  const { at, zugestellt, gelesen, lesenGezeigt } = nachricht
  return c.json<NachrichtInfo>({
    gesendet: serverZeit(at),
    zugestellt: zugestellt ? serverZeit(zugestellt) : '',
    gelesen: gelesen && lesenGezeigt ? serverZeit(gelesen) : '',
    lesebestaetigung: beideWollen(c.get('zustand'), chat, 'read_receipts'),
  })
})

type Hier = Anfrage<'/me/nachrichten/:id'>

/** The message that the call is about, in a chat of the member's. */
function diese(c: Hier) {
  const ich = c.get('ich')
  return { ich, ...meineNachricht(c.get('zustand'), ich, c.req.param('id')) }
}

/** The same for a change that both see; none reaches somebody who has ended the connection. */
function gemeinsame(c: Hier) {
  const hier = diese(c)
  schreibenPruefen(c.get('zustand'), hier.chat, hier.ich)
  if (hier.nachricht.geloescht) throw new Abweisung(404, 'Diese Nachricht gibt es nicht mehr.')
  return hier
}

/** The same for a change that is its author's alone. */
function eigene(c: Hier, sonst: string) {
  const hier = gemeinsame(c)
  if (hier.nachricht.von !== hier.ich.id) throw new Abweisung(403, sonst)
  return hier
}
