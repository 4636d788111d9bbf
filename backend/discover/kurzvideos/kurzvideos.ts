import { KOMMENTAR_MAX } from '../../../src/discover/videos/grenzen'
import type { Kurzvideo, KurzvideoZugang, VideosVon } from '../../../src/discover/videos/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { BILD_MELDEGRUENDE } from '../../../src/shell/fragen/meldegruende'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { meldeantwort, melden } from '../../chats/meldungen/melden'
import { nameVon } from '../../chats/wer'
import { gemeinter } from '../../friends/person'
import { neueId } from '../../kennung'
import * as lesen from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { angemeldet, koerper, modul } from '../../umgebung'
import { zeigtSich } from '../zeigbar'
import { dieses, videoWeg, zugangPruefen } from './dieses'
import { feed, gruendeFuer } from './feed'
import { kommentareFuer, kurzvideoFuer } from './kurzvideoFuer'
import { sichtbares, videosVon, zugang } from './sichtbar'

/** What members see of each other's short videos, and do with them. */
export const kurzvideos = modul()

kurzvideos.get('/me/kurzvideos/zugang', (c) =>
  c.json<KurzvideoZugang>(zugang(c.get('zustand'), c.get('ich').id)),
)

kurzvideos.use('/kurzvideos/*', angemeldet, async (c, next) => {
  zugangPruefen(c)
  await next()
})

kurzvideos.get('/kurzvideos/feed', (c) => {
  bremsen(c, 'kurzvideos', 600)
  const { ab = '0' } = c.req.query()
  return c.json(feed(c.get('zustand'), c.get('ich').id, ab === '0' ? '' : ab))
})

kurzvideos.get('/kurzvideos/von/:user', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const wer = c.req.param('user')
  const { id } = wer === ich ? c.get('ich') : gemeinter(c, wer)
  // An address with an id in it must not tell who hides behind that.
  if (id !== ich && !zeigtSich(zustand, id, ich)) throw new Abweisung(404, videoWeg())
  const gruende = gruendeFuer(zustand, ich)
  const seine = videosVon(zustand, id).filter(
    ([nr, { ausgeblendet, oeffentlich, stand }]) =>
      oeffentlich && stand === 'approved' && !ausgeblendet[ich] && sichtbares(zustand, ich, nr),
  )
  return c.json<VideosVon>({
    name: nameVon(zustand, id),
    videos: seine.map(([nr, video]) => kurzvideoFuer(zustand, ich, nr, video, gruende(video))),
  })
})

kurzvideos.delete('/kurzvideos/kommentare/:id', (c) => {
  const ich = c.get('ich').id
  const [id, nr] = c.req.param('id').split('.')
  const video = eintrag(c.get('zustand').kurzvideos.videos, id)
  const dieser = video?.kommentare.find((einer) => einer.id === nr)
  // A writer may take back their words also where they no longer see the video.
  if (!video || !dieser || ![video.von, dieser.von].includes(ich)) {
    throw new Abweisung(404, t('abw.kommentar_weg', 'Diesen Kommentar gibt es nicht mehr.'))
  }
  video.kommentare = video.kommentare.filter((einer) => einer.id !== nr)
  return c.json({ ok: true })
})

kurzvideos.get('/kurzvideos/:id', (c) => {
  const { zustand, ich, id, video } = dieses(c)
  return c.json<Kurzvideo>(kurzvideoFuer(zustand, ich, id, video, gruendeFuer(zustand, ich)(video)))
})

kurzvideos.post('/kurzvideos/:id/herz', async (c) => {
  const { an } = await koerper<{ an: boolean }>(c)
  bremsen(c, 'kurzvideo herz', 600)
  const { video, ich } = dieses(c)
  if (lesen.wahr(an)) video.herzen[ich] ??= jetzt()
  else delete video.herzen[ich]
  return c.json({ mein_herz: ich in video.herzen, herzen: Object.keys(video.herzen).length })
})

kurzvideos.post('/kurzvideos/:id/ausblenden', (c) => {
  const { video, ich } = dieses(c)
  video.ausgeblendet[ich] = true
  return c.json({ ok: true })
})

kurzvideos.post('/kurzvideos/:id/melden', async (c) => {
  const { grund, text } = await koerper<{ grund: string; text: string }>(c)
  const { id, video, ich } = dieses(c)
  if (video.von === ich) throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
  const { at, dateien } = video
  const beleg = {
    at,
    worte: ['Video', video.text].filter(Boolean).join(' · '),
    ...(dateien.ganz && { datei: dateien.ganz, typ: 'video/mp4' }),
    was: { art: 'kurzvideo', id } as const,
  }
  melden(c, video.von, grund, text, { gruende: BILD_MELDEGRUENDE, belege: [beleg] })
  video.ausgeblendet[ich] = true
  return c.json(meldeantwort(grund))
})

kurzvideos.get('/kurzvideos/:id/kommentare', (c) => {
  const { zustand, ich, id, video } = dieses(c)
  return c.json({ kommentare: kommentareFuer(zustand, ich, id, video) })
})

kurzvideos.post('/kurzvideos/:id/kommentare', async (c) => {
  const { text } = await koerper<{ text: string }>(c)
  const worte = lesen.text(text).trim()
  if (!worte || worte.length > KOMMENTAR_MAX) {
    throw new Abweisung(
      400,
      t('abw.kommentar', 'Ein Kommentar hat 1 bis {max} Zeichen.', { max: KOMMENTAR_MAX }),
    )
  }
  bremsen(c, 'kommentar', 60)
  const { zustand, ich, id, video } = dieses(c)
  video.kommentare.push({ id: neueId(), von: ich, at: jetzt(), text: worte })
  return c.json({ kommentare: kommentareFuer(zustand, ich, id, video).length })
})
