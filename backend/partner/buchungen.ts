import { NACHRICHT_MAX } from '../../src/partner/grenzen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { text, zahl } from '../lesen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { angemeldet, koerper, modul, type Ruf } from '../umgebung'
import { alsAnfrage, alsBuchung } from './alsVorgang'
import { anfragen, terminVon, vorschlagAnnehmen, zurueckziehen } from './anfragen'
import { buchen, stornieren } from './buchen'
import { anfragenVon, buchungenVon } from './zugehoerig'

/** What members book and ask for at partner businesses. */
export const buchungen = modul()

buchungen.post('/partner/:id/slots/:slot/buchen', angemeldet, async (c) => {
  const wunsch = wunschLesen(c, await koerper<Angaben>(c))
  buchen(c.get('zustand'), c.get('ich').id, c.req.param('id'), c.req.param('slot'), wunsch)
  return c.json({ ok: true })
})

buchungen.post('/partner/:id/anfrage', angemeldet, async (c) => {
  const { datum, zeit, leistung_id, ...rest } = await koerper<Angaben & Record<Termin, string>>(c)
  anfragen(c.get('zustand'), c.get('ich').id, c.req.param('id'), {
    datum: text(datum),
    zeit: text(zeit),
    leistung: text(leistung_id),
    ...wunschLesen(c, rest),
  })
  return c.json({ ok: true })
})

type Termin = 'datum' | 'zeit' | 'leistung_id'

interface Angaben {
  personen: number
  nachricht: string
  erlebnis_id: string
}

/** Each writes to a business: nobody floods one, or holds its places. */
function wunschLesen(c: Ruf, { personen, nachricht, erlebnis_id }: Partial<Record<keyof Angaben, unknown>>) {
  const wunsch = {
    personen: zahl(personen),
    nachricht: text(nachricht).trim(),
    erlebnis: text(erlebnis_id) || undefined,
  }
  if (!Number.isInteger(wunsch.personen) || wunsch.personen < 0 || wunsch.nachricht.length > NACHRICHT_MAX) {
    throw new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
  }
  bremsen(c, 'reservieren', 20)
  return wunsch
}

/** What is still to come, the next one first; then what has been, the last one first. */
function nachNaehe(a: number, b: number): number {
  const [vornA, vornB] = [a > jetzt(), b > jetzt()]
  return vornA === vornB ? Math.abs(a - jetzt()) - Math.abs(b - jetzt()) : Number(vornB) - Number(vornA)
}

buchungen.get('/me/partner-buchungen', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const meine = buchungenVon(zustand, zustand.partner.buchungen, ich)
    .sort(([, a], [, b]) => nachNaehe(a.start, b.start))
    .map(([id, eine]) => alsBuchung(zustand, ich, id, eine))
  return c.json({ buchungen: meine })
})

buchungen.get('/me/partner-anfragen', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const meine = anfragenVon(zustand, zustand.partner.anfragen, ich)
    .sort(([, a], [, b]) => nachNaehe(terminVon(zustand, a), terminVon(zustand, b)))
    .map(([id, eine]) => alsAnfrage(zustand, ich, id, eine))
  return c.json({ anfragen: meine })
})

buchungen.post('/me/partner-buchungen/:id/stornieren', (c) => {
  stornieren(c.get('zustand'), c.get('ich').id, c.req.param('id'))
  return c.json({ ok: true })
})

buchungen.post('/me/partner-anfragen/:id/vorschlag-annehmen', (c) => {
  vorschlagAnnehmen(c.get('zustand'), c.get('ich').id, c.req.param('id'))
  return c.json({ ok: true })
})

buchungen.post('/me/partner-anfragen/:id/zurueckziehen', (c) => {
  zurueckziehen(c.get('zustand'), c.get('ich').id, c.req.param('id'))
  return c.json({ ok: true })
})
