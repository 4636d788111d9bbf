import { istEigeneFarbe } from '../../../src/chats/aussehen/eigeneFarbe'
import type { ChatAussehen } from '../../../src/chats/aussehen/typen'
import { eintrag } from '../../../src/shell/eintrag'
import type { Darstellung, DarstellungAenderung } from '../../../src/shell/typen'
import { Abweisung } from '../../Abweisung'
import { bildLesen } from '../../hochgeladen/bildLesen'
import { hochgeladen } from '../../hochgeladen/hochgeladen'
import { neueId } from '../../kennung'
import { text } from '../../lesen'
import { befundVon, pruefung } from '../../media/chatmedien/pruefung'
import { bildAntwort } from '../../profile/bildAntwort'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, nochAngemeldet, type Ruf } from '../../umgebung'
import { meinChat, zuZweit } from '../chat'
import { AKZENTE, FARBEN, HINTERGRUENDE, MODI, SCHRIFTEN } from './angebot'
import type { Aussehen, Wahl } from './typen'
import { chatAussehen, darstellung, FOTO } from './wirksam'

/** How a member sees the app and their chats. Nobody else learns of it. */
export const routen = modul()

const LEER: Aussehen = { modus: '', akzent: '', schrift: '', farbe: '', hintergrund: '', chats: {} }

const meines = (c: Ruf): Aussehen => eintrag(c.get('zustand').aussehen, c.get('ich').id) ?? LEER

/** The same to be changed. */
function meinesAendern(c: Ruf): Aussehen {
  const { aussehen } = c.get('zustand')
  const { id } = c.get('ich')
  aussehen[id] ??= structuredClone(LEER)
  return aussehen[id]
}

/** By its id, or by "g:" and the group's. A former id leads to the chat that it has become. */
function schluesselVon(c: Ruf, wert: unknown): string {
  const id = text(wert)
  const gruppe = id.startsWith('g:')
  const chat = meinChat(
    c.get('zustand'),
    c.get('ich'),
    gruppe ? id.slice(2) : id,
    gruppe ? ({ art }) => art === 'gruppe' : zuZweit,
  )
  return gruppe ? `g:${chat.id}` : chat.id
}

/** What holds for one chat, or without one for all. */
function wahlAendern(c: Ruf, chat?: string): Wahl {
  const meins = meinesAendern(c)
  if (chat === undefined) return meins
  meins.chats[chat] ??= { farbe: '', hintergrund: '' }
  return meins.chats[chat]
}

function antworten(c: Ruf, chat?: string) {
  const meins = meines(c)
  if (chat === undefined) return c.json<Darstellung>(darstellung(meins))
  return c.json<ChatAussehen>(chatAussehen(meins, eintrag(meins.chats, chat) ?? LEER))
}

/** One of those on offer; the empty text is the standard. */
function auswahl<T extends string>(wert: unknown, angebot: readonly T[]): T | '' {
  const id = text(wert)
  const gefunden = angebot.find((eines) => eines === id)
  if (id && !gefunden) throw new Abweisung(400, t('abw.aussehen', 'Das steht nicht zur Wahl.'))
  return gefunden ?? ''
}

const ids = (angebot: readonly { id: string }[]) => angebot.map(({ id }) => id)

/** One of those on offer, or a colour of the member's own. */
const farbe = (wert: unknown, angebot: readonly { id: string }[]): string =>
  istEigeneFarbe(text(wert)) ? text(wert).toLowerCase() : auswahl(wert, ids(angebot))

/** Puts in place what has been read. The latest choice of a background counts alone: a colour ends the photo. */
function setzen<T extends Wahl>(c: Ruf, wahl: T, neu: Partial<T>): void {
  if (neu.hintergrund !== undefined) fotoWeg(c, wahl)
  Object.assign(wahl, neu)
}

function wahlLesen(gesendet: { farbe?: unknown; hintergrund?: unknown }): Partial<Wahl> {
  return {
    ...(gesendet.farbe !== undefined && { farbe: farbe(gesendet.farbe, FARBEN) }),
    // The photo itself is sent along with other changes, and stays.
    ...(gesendet.hintergrund !== undefined &&
      gesendet.hintergrund !== FOTO && { hintergrund: farbe(gesendet.hintergrund, HINTERGRUENDE) }),
  }
}

function fotoWeg(c: Ruf, wahl: Wahl): void {
  if (wahl.foto) c.get('lager').dateien.loeschen(wahl.foto.datei)
  delete wahl.foto
}

routen.get('/me/darstellung', (c) => antworten(c))

routen.put('/me/darstellung', async (c) => {
  const { modus, akzent, schrift, blase, hintergrund } = await koerper<DarstellungAenderung>(c)
  const neu: Partial<Aussehen> = {
    ...wahlLesen({ farbe: blase, hintergrund }),
    ...(modus !== undefined && { modus: auswahl(modus, MODI) }),
    ...(akzent !== undefined && { akzent: auswahl(akzent, ids(AKZENTE)) }),
    ...(schrift !== undefined && { schrift: auswahl(schrift, Object.keys(SCHRIFTEN)) }),
  }
  setzen(c, meinesAendern(c), neu)
  return antworten(c)
})

routen.get('/me/chat-aussehen', (c) => antworten(c, schluesselVon(c, c.req.query('chat'))))

routen.put('/me/chat-aussehen', async (c) => {
  const gesendet = await koerper<{ chat: string; farbe: string; hintergrund: string }>(c)
  const chat = schluesselVon(c, gesendet.chat)
  const neu = wahlLesen(gesendet)
  setzen(c, wahlAendern(c, chat), neu)
  return antworten(c, chat)
})

const chatIn = (c: Ruf) => {
  const chat = c.req.query('chat')
  return chat === undefined ? undefined : schluesselVon(c, chat)
}

routen.post('/me/darstellung/bild', async (c) => {
  chatIn(c)
  const bild = await bildLesen(c, await hochgeladen(c))
  const inhalt = await bild
    .resize({ width: 2000, height: 2000, fit: 'inside', withoutEnlargement: true })
    .flatten({ background: '#fff' })
    .jpeg({ quality: 82 })
    .toBuffer()
  const befund = await befundVon(inhalt)

  // Only now, as much may have changed meanwhile.
  nochAngemeldet(c)
  const chat = chatIn(c)
  const wahl = wahlAendern(c, chat)
  fotoWeg(c, wahl)
  const datei = neueId()
  c.get('lager').dateien.schreiben(datei, inhalt)
  wahl.foto = { datei, at: jetzt(), befund }
  return antworten(c, chat)
})

routen.delete('/me/darstellung/bild', (c) => {
  const chat = chatIn(c)
  fotoWeg(c, wahlAendern(c, chat))
  return antworten(c, chat)
})

routen.get('/me/darstellung/bild/:datei', (c) => {
  const meins = meines(c)
  const foto = [meins, ...Object.values(meins.chats)]
    .map((wahl) => wahl.foto)
    .find((eines) => eines?.datei === c.req.param('datei'))
  if (!foto || pruefung(foto) !== 'approved')
    throw new Abweisung(404, t('abw.foto_weg', 'Dieses Foto gibt es nicht (mehr).'))
  return bildAntwort(c, foto.datei)
})
