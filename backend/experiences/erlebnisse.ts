import type { Erlebnis } from '../../src/experiences/typen'
import type { Austritt } from '../../src/rooms/typen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { gesperrt, schlossAuf } from '../chats/schloss'
import { nurLesen } from '../lager/beobachten'
import { text, wahr } from '../lesen'
import { alleRunden } from '../rooms/runden/runde'
import { themaVon } from '../rooms/themen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import { raumSiehtFotos } from './album/sichtbar'
import { alsErlebnis } from './alsErlebnis'
import { linkVon } from './einladen/links'
import { absagen, verlassen, zuruecknehmen } from './ende'
import { eventchatAngleichen } from './eventchat'
import { hier, meines } from './hier'
import { findet, geschuetzt, laeuft } from './sichtbar'
import { beitreten, entscheiden } from './teilnehmen'
import type { Eines } from './typen'

/** Events and tours that members join. */
export const erlebnisse = modul()

erlebnisse.get('/me/erlebnisse', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const { raum, offen } = c.req.query()
  const auf = offen === '1' && schlossAuf(c)
  return c.json({
    erlebnisse: Object.entries(zustand.experiences.erlebnisse)
      .filter(([, eines]) => !raum || eines.raum === raum)
      .filter(
        ([id, eines]) =>
          findet(zustand, ich, eines, auf) || (raum && raumSiehtFotos(zustand, ich, id, eines)),
      )
      .sort(([, a], [, b]) => nachAktualitaet(a, b))
      .map(([id, eines]) => alsErlebnis(zustand, ich, id, eines)),
  })
})

/** What is still to come, the next first; then what is over or called off, the last first. */
function nachAktualitaet(a: Eines, b: Eines): number {
  const noch = Number(laeuft(b)) - Number(laeuft(a))
  return noch || (laeuft(a) ? a.start - b.start : b.start - a.start)
}

/** What is called off once the member, or somebody whom they would send away, is out of this room or protected topic. */
erlebnisse.get('/me/austritt', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const { raum = '', wer: genannt } = c.req.query()
  const wer = genannt || ich
  const abgesagt = Object.values(nurLesen(zustand.experiences.erlebnisse))
    .filter((eines) => eines.gastgeber === wer && laeuft(eines) && eines.start > jetzt())
    .filter((eines) => eines.runde === raum || (eines.raum === raum && geschuetzt(eines)))
    .filter((eines) => wer === ich || findet(zustand, ich, eines, true))
  const gesperrte = alleRunden(zustand).filter(
    (chat) => chat.raum === raum && themaVon(raum)?.schutz && chat.leute.includes(ich) && gesperrt(c, chat),
  )
  return c.json<Austritt>({
    abgesagt: abgesagt.map(({ titel }) => titel),
    ...(wer === ich && gesperrte.length > 0 && { gesperrt: gesperrte.length }),
  })
})

erlebnisse.get('/me/erlebnisse/:id', (c) => stand(c, c.req.query('einladung')))

erlebnisse.post('/me/erlebnisse/:id/teilnehmen', async (c) => {
  const { zeigen, einladung } = await koerper<{ zeigen: boolean; einladung: string }>(c)
  const { zustand, ich, id, eines } = hier(c)
  bremsen(c, 'teilnehmen', 60)
  beitreten(zustand, ich, id, eines, { zeigen: wahr(zeigen), von: linkVon(eines, text(einladung)) })
  return stand(c)
})

for (const [weg, tun] of [
  ['verlassen', verlassen],
  ['teilnahme-zuruecknehmen', zuruecknehmen],
] as const)
  erlebnisse.post(`/me/erlebnisse/:id/${weg}`, (c) => {
    const { zustand, ich, id, eines } = hier(c)
    tun(zustand, ich, id, eines)
    return stand(c)
  })

erlebnisse.put('/me/erlebnisse/:id/zeigen', async (c) => {
  const { an } = await koerper<{ an: boolean }>(c)
  const { ich, eines } = hier(c)
  const meine = eines.leute[ich]
  if (meine) meine.zeigen = wahr(an)
  return stand(c)
})

for (const antwort of ['annehmen', 'ablehnen'] as const)
  erlebnisse.post(`/me/erlebnisse/:id/teilnehmer/:wer/${antwort}`, (c) => {
    const { zustand, id, eines } = meines(c)
    entscheiden(zustand, c.req.param('wer'), id, eines, antwort === 'annehmen')
    return stand(c)
  })

erlebnisse.post('/me/erlebnisse/:id/absagen', (c) => {
  const { zustand, id, eines } = meines(c)
  absagen(zustand, id, eines)
  return stand(c)
})

erlebnisse.put('/me/erlebnisse/:id/merken', async (c) => {
  const { art } = await koerper<{ art: string }>(c)
  const { ich, eines } = hier(c)
  if (art !== 'gemerkt' && art !== 'weg') {
    throw new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
  }
  eines.gemerkt[ich] = art
  return stand(c)
})

erlebnisse.delete('/me/erlebnisse/:id/merken', (c) => {
  const { ich, eines } = hier(c)
  delete eines.gemerkt[ich]
  return stand(c)
})

function stand(c: Ruf<'/me/erlebnisse/:id'>, einladung = '') {
  const { zustand, ich, id, eines } = hier(c)
  // What they have just decided shows at once, also as whom the others know them.
  eventchatAngleichen(zustand, id, eines)
  return c.json<Erlebnis>(alsErlebnis(zustand, ich, id, eines, linkVon(eines, einladung)))
}
