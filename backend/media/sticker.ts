import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { Nachricht, StickerBeilage } from '../../src/chats/typen'
import type { ChatStickerKatalog, StickerAuswahl } from '../../src/media/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { meinChat, schreibenPruefen } from '../chats/chat'
import { nachrichtFuer, senden } from '../chats/nachricht'
import { finden } from '../finden'
import type { Mitglied } from '../mitglied'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { avatarWeg } from './avatare'
import { STICKER } from './stickerListe'

const BEWEGUNGEN = ['huepfen', 'winken', 'herz', 'drehen', 'wackeln', 'jubeln']
const STREIFEN = { bilder: 12, ms: 90 }

type Auswahl = Partial<Record<keyof StickerAuswahl, unknown>>

export const sticker = modul()

sticker.get('/me/chat-sticker', (c) =>
  c.json<ChatStickerKatalog>({
    an: true,
    sticker: Object.entries(STICKER).map(([id, woerter]) => ({
      id,
      bild: streifen(id),
      woerter: woerter.split(' '),
    })),
    ...STREIFEN,
    avatar: c.get('zustand').media.avatare[c.get('ich').id],
    bewegungen: BEWEGUNGEN,
  }),
)

sticker.post('/me/chats/:id/beilage', async (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const chat = meinChat(zustand, ich, c.req.param('id'))
  schreibenPruefen(zustand, chat, ich)
  const beilage = beilageAus(zustand, ich, await koerper<StickerAuswahl>(c))
  return c.json<Nachricht>(nachrichtFuer(chat, ich, senden(zustand, chat, ich.id, { beilage })))
})

/** The strips are the same for everyone: no token needed. */
sticker.get('/sticker/:datei', async (c) => {
  const id = c.req.param('datei').replace(/\.webp$/, '')
  if (eintrag(STICKER, id) === undefined) throw new Abweisung(404, 'Diesen Sticker gibt es nicht.')
  const bild = await readFile(join(__dirname, 'sticker', `${id}.webp`))
  return c.body(new Uint8Array(bild), 200, {
    'Content-Type': 'image/webp',
    'Cache-Control': 'public, max-age=86400',
  })
})

const streifen = (id: string) => `/sticker/${id}.webp`

function beilageAus({ media }: Zustand, ich: Mitglied, auswahl: Auswahl): StickerBeilage {
  const art = 'sticker'
  if (auswahl.art !== art) throw new Abweisung(400, 'Das geht in diesem Chat nicht.')
  if (auswahl.sticker !== 'avatar') {
    const id = String(auswahl.sticker)
    finden(STICKER, id, 'Diesen Sticker gibt es nicht.')
    return { art, id, bild: streifen(id), ...STREIFEN }
  }
  const avatar = finden(media.avatare, ich.id, 'Du hast keinen Avatar.')
  const bewegung = BEWEGUNGEN.find((eine) => eine === auswahl.bewegung)
  if (!bewegung) throw new Abweisung(400, 'So bewegt sich dein Avatar nicht.')
  return { art, avatar: true, bild: avatarWeg(ich.id, avatar), bewegung }
}
