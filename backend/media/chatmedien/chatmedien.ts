import type { Medium } from '../../../src/media/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { BILD_MELDEGRUENDE } from '../../../src/shell/fragen/meldegruende'
import { Abweisung } from '../../Abweisung'
import { chatFuer, nachrichtIn, sichtbare } from '../../chats/chat'
import { belegVon } from '../../chats/meldungen/belegVon'
import { meldeantwort, melden } from '../../chats/meldungen/melden'
import { codePruefen } from '../../chats/schloss'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { linkVon, schluesselGeben } from '../links'
import { laeuftNoch, siehtNochmals } from '../snaps/nochmal'
import { inhaltLoeschen } from './ablauf'
import { FORMATE } from './formate'
import { OFFEN_MS } from './frist'
import { ausgesehen, mediumFuer } from './mediumFuer'
import { teilAntwort } from './teilAntwort'
import type { GespeichertesMedium } from './typen'

/** The photos, videos and voice messages of chats. Only who is in the chat gets to them. */
export const chatmedien = modul()

chatmedien.get('/me/chatmedien/:id', (c) => c.json<Medium>(dieses(c).gezeigt))

chatmedien.get('/me/chatmedien/:id/datei', async (c) => {
  const { medium, gezeigt, ich } = dieses(c)
  const fassung = c.req.query('v')
  // Whoever still sees it blurred gets nothing else, whatever they ask for.
  if (fassung !== 'unscharf' && gezeigt.unscharf) nichtDa()
  if (!gezeigt.sichtbar && !siehtNochmals(medium, ich.id) && !laeuftNoch(medium, ich.id)) nichtDa()
  const name = medium.dateien[welche(medium, fassung, c.req.query('fertig') === '1')]
  if (medium.einmal && name === medium.dateien.ganz) medium.gesehen[ich.id] ??= jetzt() + OFFEN_MS
  const typ = name === medium.dateien.ganz ? FORMATE[medium.art].typ : 'image/jpeg'
  c.header('Vary', 'Authorization', { append: true })
  return teilAntwort(c, name, {
    'Content-Type': typ,
    'Cache-Control': medium.einmal ? 'no-store' : 'private, max-age=300',
  })
})

function welche(
  { snap, einmal, dateien }: GespeichertesMedium,
  fassung?: string,
  fertig = false,
): keyof typeof dateien {
  // A snap shows nothing before it is opened.
  if (snap || einmal) return fassung === 'unscharf' && !snap ? fassung : 'ganz'
  if (fassung === 'unscharf') return fassung
  if (fassung !== 'vorschau') return 'ganz'
  return fertig && dateien.fertig ? 'fertig' : dateien.still ? 'still' : 'ganz'
}

/** An address that players and downloads can open without the token, for a while. */
chatmedien.get('/me/chatmedien/:id/link', (c) => {
  const { medium, gezeigt } = dieses(c)
  // What opens once would open again by it.
  if (!gezeigt.sichtbar || gezeigt.unscharf || medium.einmal) nichtDa()
  return c.json({ url: `/chatmedien/${medium.id}${schluesselGeben(c, medium.id)}` })
})

chatmedien.get('/chatmedien/:id', async (c) => {
  const zustand = c.get('zustand')
  const wer = linkVon(c, c.req.param('id')) ?? nichtDa()
  const medium = mediumIn(zustand, c.req.param('id'), wer)?.medium
  if (!medium || !mediumFuer(zustand, wer, medium.id).sichtbar) nichtDa()
  const { typ, endung } = FORMATE[medium.art]
  const name = `velun_${medium.id.slice(0, 8)}.${endung}`
  const laden = c.req.query('laden') === '1'
  // Whoever keeps a photo keeps what was put on it.
  const fertig = laden && medium.art === 'foto' ? medium.dateien.fertig : undefined
  return teilAntwort(c, fertig ?? medium.dateien.ganz, {
    'Content-Type': typ,
    'Cache-Control': 'private, no-store',
    ...(laden && { 'Content-Disposition': `attachment; filename="${name}"` }),
  })
})

/** It was shown to a member who may see it once. When nobody is left to see it, its bytes go. */
chatmedien.post('/me/chatmedien/:id/gesehen', (c) => {
  const { medium, gezeigt, ich, zustand } = dieses(c)
  if (!medium.einmal || medium.von === ich.id)
    throw new Abweisung(400, t('abw.hier_nicht', 'Das geht hier nicht.'))
  const nochmals = siehtNochmals(medium, ich.id)
  if (gezeigt.sichtbar || nochmals) {
    if (nochmals) medium.nochmals = { ...medium.nochmals, [ich.id]: jetzt() }
    else medium.gesehen[ich.id] = jetzt()
    if (ausgesehen(zustand, medium)) inhaltLoeschen(c.get('lager').dateien, medium)
    geaendert(zustand, medium)
  }
  return c.json<Medium>(mediumFuer(zustand, ich.id, medium.id))
})

chatmedien.post('/me/chatmedien/:id/aufdecken', (c) => {
  const { medium, gezeigt, ich, zustand } = dieses(c)
  if (gezeigt.unscharf) {
    medium.aufgedeckt[ich.id] = jetzt()
    geaendert(zustand, medium)
  }
  return c.json<Medium>(mediumFuer(zustand, ich.id, medium.id))
})

chatmedien.post('/me/chatmedien/:id/screenshot', (c) => {
  const { medium, ich, zustand } = dieses(c)
  if (medium.einmal && medium.von !== ich.id) {
    medium.screenshot = true
    geaendert(zustand, medium)
  }
  return c.json({ ok: true })
})

chatmedien.post('/me/chatmedien/:id/melden', async (c) => {
  const { grund, text } = await koerper<{ grund: string; text: string }>(c)
  const { medium, nachricht, ich, zustand } = dieses(c)
  if (medium.von === ich.id) throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
  melden(c, medium.von, grund, text, { gruende: BILD_MELDEGRUENDE, belege: [belegVon(zustand, nachricht)] })
  if (medium.snap) {
    // It is over for them.
    medium.gesehen[ich.id] = Math.min(medium.gesehen[ich.id] ?? jetzt(), jetzt())
    medium.gemeldet = { ...medium.gemeldet, [ich.id]: jetzt() }
    geaendert(zustand, medium)
  }
  return c.json(meldeantwort(grund))
})

export function dieses(c: Ruf<'/me/chatmedien/:id/datei'>) {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const { medium, nachricht, chat } = mediumIn(zustand, c.req.param('id'), ich.id) ?? nichtDa()
  codePruefen(c, chat)
  return { zustand, ich, medium, nachricht, chat, gezeigt: mediumFuer(zustand, ich.id, medium.id) }
}

/** A medium that still lies in a message of a chat of this member's. */
function mediumIn(zustand: Zustand, id: string, wer: string) {
  const medium = eintrag(zustand.media.medien, id)
  const chat = medium && chatFuer(zustand, wer, medium.chat)
  const nachricht = chat && sichtbare(chat, wer, medium.nachricht)
  return chat && nachricht?.medium?.id === id ? { medium, nachricht, chat } : undefined
}

/** The open chats of the others hear of it with their next poll. */
export function geaendert(
  { chats }: Zustand,
  { chat, nachricht }: Pick<GespeichertesMedium, 'chat' | 'nachricht'>,
): void {
  const hier = chats.chats[chat]
  const diese = hier && nachrichtIn(hier, nachricht)
  if (diese) diese.geaendert = Math.max(diese.geaendert, jetzt())
}

export function bytesLoeschen(c: Ruf, medium: Pick<GespeichertesMedium, 'dateien'>): void {
  for (const name of Object.values(medium.dateien)) c.get('lager').dateien.loeschen(name)
  medium.dateien = {}
}

function nichtDa(): never {
  throw new Abweisung(404, t('abw.bild_weg', 'Dieses Bild gibt es nicht (mehr).'))
}
