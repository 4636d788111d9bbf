import type { Erlebnis } from '../../src/experiences/typen'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../Abweisung'
import { bremsen, TAG } from '../bremsen'
import { nameVon } from '../chats/wer'
import { finden } from '../finden'
import { wahr } from '../lesen'
import { aufenthalt, kmBis } from '../map/ort'
import { mitteilen } from '../mitteilungen/mitteilen'
import { lustPasst } from '../rooms/absicht/lust'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { type Anfrage, koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { darfSehen, findet } from './sichtbar'
import type { Ereignis } from './typen'

/** So long an experience counts as new. */
const NEU_MS = 3 * TAG

/** Events and tours that members join. */
export const erlebnisse = modul()

erlebnisse.get('/me/erlebnisse', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const raum = c.req.query('raum')
  return c.json({
    erlebnisse: Object.entries(zustand.experiences.erlebnisse)
      .filter(([, eines]) => (!raum || eines.raum === raum) && findet(zustand, ich, eines))
      .filter(([, eines]) => eines.gemerkt[ich] !== 'weg')
      .sort(([, a], [, b]) => a.start - b.start)
      .map(([id, eines]) => alsErlebnis(zustand, ich, id, eines)),
  })
})

erlebnisse.get('/me/erlebnisse/:id', (c) => stand(c))

erlebnisse.post('/me/erlebnisse/:id/teilnehmen', async (c) => {
  const { zeigen } = await koerper<{ zeigen: boolean }>(c)
  const { zustand, ich, eines } = hier(c)
  const offen = eines.status === 'offen' && eines.start > jetzt()
  if (!offen) throw new Abweisung(409, t('abw.erlebnis_vorbei', 'Da kannst du nicht mehr mitmachen.'))
  // A second try, or a second tap.
  if (eines.leute[ich] || eines.gastgeber === ich) return stand(c)
  if (belegt(eines) >= eines.plaetze) {
    throw new Abweisung(409, t('abw.ausgebucht', 'Inzwischen sind alle Plätze vergeben.'))
  }
  bremsen(c, 'teilnehmen', 60)
  const sofort = eines.teilnahme === 'sofort'
  eines.leute[ich] = { stand: sofort ? 'dabei' : 'angefragt', zeigen: wahr(zeigen) }
  bescheid(zustand, ich, c.req.param('id'), eines)
  return stand(c)
})

erlebnisse.post('/me/erlebnisse/:id/teilnahme-zuruecknehmen', (c) => {
  const { ich, eines } = hier(c)
  if (eines.leute[ich]?.stand !== 'abgelehnt') delete eines.leute[ich]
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

type Hier = Anfrage<'/me/erlebnisse/:id'>

function hier(c: Hier) {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const eines = finden(zustand.experiences.erlebnisse, c.req.param('id'))
  if (!darfSehen(zustand, ich, eines)) throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  return { zustand, ich, eines }
}

function stand(c: Hier) {
  const { zustand, ich, eines } = hier(c)
  return c.json<Erlebnis>(alsErlebnis(zustand, ich, c.req.param('id'), eines))
}

/** The host has a seat too. */
const belegt = ({ leute, gastgeber }: Ereignis): number =>
  Object.values(leute).filter(({ stand }) => stand === 'dabei').length + Number(Boolean(gastgeber))

function alsErlebnis(zustand: Zustand, ich: string, id: string, eines: Ereignis): Erlebnis {
  const { start, ende, gastgeber, betrieb = '', punkt, treffpunkt, seit, leute, gemerkt, ...rest } = eines
  const wo = aufenthalt(zustand, ich)
  const partner = zustand.partner.betriebe[betrieb]
  return {
    ...rest,
    id,
    start: serverZeit(start),
    ende: serverZeit(ende),
    vorbei: ende < jetzt(),
    gastgeber: gastgeber ? nameVon(zustand, gastgeber) : (partner?.name ?? 'VELUN'),
    belegt: belegt(eines),
    treffpunkt: { name: treffpunkt, partner_id: betrieb || undefined },
    ...(partner && {
      partner_event: { name: partner.name, ort: partner.ort, vorteil: partner.vorteil, reservierbar: false },
    }),
    ich: gastgeber === ich ? 'host' : (leute[ich]?.stand ?? ''),
    ich_zeige: leute[ich]?.zeigen ?? false,
    gemerkt: gemerkt[ich] === 'gemerkt',
    kindertauglich: eines.kindertauglich ?? false,
    neu: jetzt() - seit < NEU_MS,
    distanz_km: kmBis(wo, { lat: punkt[0], lon: punkt[1] }),
    lust_passt: lustPasst(zustand, ich, eines.raum),
  }
}

function bescheid(
  zustand: Zustand,
  wer: string,
  erlebnis_id: string,
  { gastgeber, titel, teilnahme }: Ereignis,
) {
  if (!gastgeber) return
  const dabei = teilnahme === 'sofort'
  const name = nameVon(zustand, wer)
  const art = dabei ? 'erlebnis.neu_dabei' : 'erlebnis.anfrage'
  mitteilen(zustand, gastgeber, { art, erlebnis_id, wer }, () =>
    dabei
      ? t('push.dabei', '{name} ist dabei: {titel}', { name, titel })
      : t('push.will_dabei', '{name} möchte mitmachen: {titel}', { name, titel }),
  )
}
