import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import type { ChatStickerKatalog } from '../../src/media/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { t } from '../texte'
import { modul } from '../umgebung'
import { BEWEGUNGEN, STREIFEN, streifen } from './stickerBeilage'
import { STICKER } from './stickerListe'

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

/** The strips are the same for everyone: no token needed. */
sticker.get('/sticker/:datei', async (c) => {
  const id = c.req.param('datei').replace(/\.webp$/, '')
  if (eintrag(STICKER, id) === undefined)
    throw new Abweisung(404, t('abw.sticker', 'Diesen Sticker gibt es nicht.'))
  const bild = await readFile(join(__dirname, 'sticker', `${id}.webp`))
  return c.body(new Uint8Array(bild), 200, {
    'Content-Type': 'image/webp',
    'Cache-Control': 'public, max-age=86400',
  })
})
