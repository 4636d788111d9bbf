import { Abweisung } from '../../Abweisung'
import { teilAntwort } from '../../media/chatmedien/teilAntwort'
import { linkVon, schluesselGeben } from '../../media/links'
import { demostoryDa } from '../../saat/stories/storybild'
import { modul, type Ruf } from '../../umgebung'
import { videoWeg } from './dieses'
import { sichtbares } from './sichtbar'

/** The pictures and films of short videos. */
export const bytes = modul()

bytes.get('/kurzvideos/:id/medien', (c) => film(c, c.get('ich').id))

/** Players send no token: so a film has an address of its own, for a while, and for as long as they may see it. */
bytes.get('/kurzvideofilm/:id', (c) => film(c, linkVon(c, c.req.param('id'))))

bytes.get('/kurzvideos/:id/link', (c) => {
  const id = c.req.param('id')
  dateienVon(c, c.get('ich').id, id)
  return c.json({ url: `/kurzvideofilm/${id}${schluesselGeben(c, id)}` })
})

bytes.get('/kurzvideos/:id/vorschau', async (c) => {
  const { still } = dateienVon(c, c.get('ich').id, c.req.param('id'))
  await demostoryDa(c, still)
  c.header('Vary', 'Authorization', { append: true })
  return teilAntwort(c, still, { 'Content-Type': 'image/jpeg', 'Cache-Control': 'private, max-age=300' })
})

async function film(c: Ruf<'/:id'>, wer: string | undefined) {
  const { ganz } = dateienVon(c, wer, c.req.param('id'))
  await demostoryDa(c, ganz)
  return teilAntwort(c, ganz, { 'Content-Type': 'video/mp4', 'Cache-Control': 'private, no-store' })
}

function dateienVon(c: Ruf, wer: string | undefined, id: string) {
  const video = wer === undefined ? undefined : sichtbares(c.get('zustand'), wer, id)
  if (!video?.dateien.ganz) throw new Abweisung(404, videoWeg())
  return video.dateien
}
