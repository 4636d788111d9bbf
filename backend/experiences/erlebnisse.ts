import type { Erlebnis } from '../../src/experiences/typen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { text, wahr } from '../lesen'
import { t } from '../texte'
import { koerper, modul, type Ruf } from '../umgebung'
import { raumSiehtFotos } from './album/sichtbar'
import { alsErlebnis } from './alsErlebnis'
import { linkVon } from './einladen/links'
import { eventchatAngleichen } from './eventchat'
import { hier, meines } from './hier'
import { findet, laeuft } from './sichtbar'
import { absagen, beitreten, entscheiden, verlassen, zuruecknehmen } from './teilnehmen'
import type { Eines } from './typen'

/** Events and tours that members join. */
export const erlebnisse = modul()

erlebnisse.get('/me/erlebnisse', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const raum = c.req.query('raum')
  return c.json({
    erlebnisse: Object.entries(zustand.experiences.erlebnisse)
      .filter(([, eines]) => !raum || eines.raum === raum)
      .filter(
        ([id, eines]) => findet(zustand, ich, eines) || (raum && raumSiehtFotos(zustand, ich, id, eines)),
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
