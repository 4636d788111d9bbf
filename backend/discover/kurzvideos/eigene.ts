import type { Kurzvideo, KurzvideoGeteilt } from '../../../src/discover/videos/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { versandPruefen } from '../../chats/schreiben/textPruefen'
import { neueId } from '../../kennung'
import { wahr } from '../../lesen'
import { bytesLoeschen } from '../../media/chatmedien/chatmedien'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import { videoAnnehmen } from './annehmen'
import { videoWeg, zeigenPruefen, zugangPruefen } from './dieses'
import { kurzvideoFuer } from './kurzvideoFuer'
import { offeneRaeume, videosVon } from './sichtbar'
import type { GespeichertesVideo } from './typen'

/** The member's own short videos. They stay theirs to delete, whatever they may see of others. */
export const eigene = modul()

eigene.get('/me/kurzvideos', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  return c.json<Kurzvideo[]>(
    videosVon(zustand, ich).map(([id, video]) => kurzvideoFuer(zustand, ich, id, video, [])),
  )
})

eigene.get('/me/kurzvideos/raeume', (c) =>
  c.json({ raeume: offeneRaeume(c.get('zustand'), c.get('ich').id) }),
)

eigene.post('/me/kurzvideos', async (c) => {
  zugangPruefen(c)
  return c.json<KurzvideoGeteilt>(await videoAnnehmen(c))
})

eigene.put('/me/kurzvideos/:id/oeffentlich', async (c) => {
  const { oeffentlich } = await koerper<{ oeffentlich: boolean }>(c)
  const an = wahr(oeffentlich)
  if (an) zeigenPruefen(c)
  meines(c).oeffentlich = an
  return c.json({ ok: true })
})

eigene.delete('/me/kurzvideos/:id', (c) => {
  const video = meines(c)
  loeschen(c, c.req.param('id'), video)
  return c.json({ ok: true })
})

/** Takes back an upload by the name that the app gave it, wherever on its way it is. */
eigene.delete('/me/kurzvideos/versand/:versand', (c) => {
  const { videos, geloeschte } = c.get('zustand').kurzvideos
  const [von, versand] = [c.get('ich').id, versandPruefen(c.req.param('versand')) ?? '']
  bremsen(c, 'kurzvideo zurueck', 100)
  const da = videosVon(c.get('zustand'), von).find(([, eines]) => eines.versand === versand)
  const video = da && videos[da[0]]
  if (video) loeschen(c, da[0], video)
  else geloeschte[neueId()] = { von, versand, at: jetzt() }
  return c.json({ ok: true })
})

function loeschen(c: Ruf, id: string, video: GespeichertesVideo): void {
  const { videos, geloeschte } = c.get('zustand').kurzvideos
  const { von, versand } = video
  bytesLoeschen(c, video)
  if (versand) geloeschte[id] = { von, versand, at: jetzt() }
  delete videos[id]
}

function meines(c: Ruf<'/:id'>): GespeichertesVideo {
  const video = eintrag(c.get('zustand').kurzvideos.videos, c.req.param('id'))
  if (video?.von !== c.get('ich').id) throw new Abweisung(404, videoWeg())
  return video
}
