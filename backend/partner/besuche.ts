import { BEWERTUNG_MAX } from '../../src/partner/grenzen'
import type { CheckinInfo, Gutscheine, PartnerCheckin } from '../../src/partner/typen'
import { Abweisung } from '../Abweisung'
import { bremsen, TAG } from '../bremsen'
import { finden } from '../finden'
import { neueId } from '../kennung'
import { nurLesen } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import { text, wahr, zahl } from '../lesen'
import { luftlinie } from '../map/ort'
import { punktLesen } from '../map/punkt'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { betriebVon, kannErscheinen } from './buchen'
import { ortstag, wochentag } from './ortszeit'
import { raumFrage } from './raumFrage'
import { betriebstag } from './slots'
import { stimmeGeben } from './sterne/stimmen'
import type { Besuch, Betrieb } from './typen'
import { buchungenVon, dabeiBei } from './zugehoerig'

/** So long a voucher holds, and so long after the check-in Pimo asks how it was. */
const GILT_MS = 2 * 3600_000
/** A rough position may be kilometres off. */
const NAH_KM = 5

const besucheVon = verzeichnis<Besuch>(({ von }) => von)

/** Members check in at a business by its QR code, and get their advantage as a voucher. */
export const besuche = modul()

function mitToken(zustand: Zustand, token: string): [string, Betrieb] {
  const gefunden = Object.entries(nurLesen(zustand.partner.betriebe)).find(
    ([, eines]) => eines.token === token,
  )
  if (gefunden) return [gefunden[0], betriebVon(zustand, gefunden[0])]
  throw new Abweisung(404, t('abw.checkin', 'Diesen Check-in-Code gibt es nicht (mehr).'))
}

besuche.get('/checkin-info/:token', (c) => {
  bremsen(c, 'checkin-info', 100)
  const [, { name, ort, vorteil = '' }] = mitToken(c.get('zustand'), c.req.param('token'))
  return c.json<CheckinInfo>({ name, ort, vorteil })
})

besuche.post('/me/checkin/:token', async (c) => {
  const { lat, lon, erlebnis_id, name_teilen } = await koerper<Record<string, unknown>>(c)
  bremsen(c, 'checkin', 30)
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const [id, betrieb] = mitToken(zustand, c.req.param('token'))
  // It is looked at here and kept nowhere.
  if (lat !== undefined || lon !== undefined) nahePruefen(betrieb, lat, lon)
  const name = wahr(name_teilen)
  const tag = betriebstag(jetzt(), betrieb)
  const schon = besucheVon(zustand.partner.besuche, ich).find(
    ([, eines]) => eines.betrieb === id && eines.tag === tag,
  )
  const besuch = schon?.[0] ?? neueId()
  if (!schon) {
    const erlebnis = text(erlebnis_id)
    const mit = dabeiBei(zustand, ich, erlebnis) ? { erlebnis } : {}
    zustand.partner.besuche[besuch] = { von: ich, betrieb: id, wann: jetzt(), tag, name, ...mit }
  }
  // What the business may read of the member is as they said last.
  Object.assign(zustand.partner.besuche[besuch] ?? {}, { name })
  for (const [buchung, gelesen] of buchungenVon(zustand, zustand.partner.buchungen, ich)) {
    const heute = gelesen.betrieb === id && betriebstag(gelesen.start, betrieb) === tag
    const eine = heute && kannErscheinen(gelesen) && zustand.partner.buchungen[buchung]
    if (eine) eine.erschienen = true
  }
  return c.json(alsCheckin(zustand, ich, besuch, schon !== undefined))
})

function nahePruefen({ punkt, name }: Betrieb, lat: unknown, lon: unknown): void {
  const hier = punktLesen({ lat, lng: lon })
  if (luftlinie({ lat: punkt[0], lon: punkt[1] }, { lat: hier.lat, lon: hier.lng }) <= NAH_KM) return
  throw new Abweisung(
    403,
    t('abw.checkin_fern', 'Du scheinst gerade woanders zu sein. Check ein, wenn du bei «{name}» bist.', {
      name,
    }),
  )
}

besuche.get('/me/partner-checkins', (c) => {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const meine = besucheVon(zustand.partner.besuche, ich).sort(([, a], [, b]) => b.wann - a.wann)
  return c.json<Gutscheine>({
    checkins: meine.flatMap(([id, { betrieb, wann }]) => {
      const { name, ort, vorteil = '' } = zustand.partner.betriebe[betrieb] ?? {}
      return name && ort ? { id, partner: name, ort, vorteil, gueltig: jetzt() < wann + GILT_MS } : []
    }),
    serie_wochen: wochenAmStueck(meine.map(([, { tag }]) => tag)),
  })
})

/** Weeks in a row with a check-in, up to this one or the last. */
function wochenAmStueck(tage: readonly string[], heute = ortstag(jetzt(), 'Europe/Zurich')): number {
  const woche = (tag: string) => Math.round((Date.parse(tag) / TAG - ((wochentag(tag) + 6) % 7)) / 7)
  const wochen = new Set(tage.map(woche))
  const diese = woche(heute)
  const letzte = wochen.has(diese) ? diese : diese - 1
  let n = 0
  while (wochen.has(letzte - n)) n++
  return n
}

export const warBei = (zustand: Zustand, ich: string, betrieb: string): boolean =>
  besucheVon(zustand.partner.besuche, ich).some(([, eines]) => eines.betrieb === betrieb)

export function besuchVon(zustand: Zustand, ich: string, id: string): Besuch {
  const besuch = finden(zustand.partner.besuche, id)
  if (besuch.von !== ich) throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  return besuch
}

besuche.get('/me/partner-checkins/:id/gutschein', (c) => {
  const [zustand, ich, id] = [c.get('zustand'), c.get('ich').id, c.req.param('id')]
  besuchVon(zustand, ich, id)
  return c.json(alsCheckin(zustand, ich, id, false))
})

besuche.post('/me/partner-checkins/:id/bewertung', async (c) => {
  const { sterne, text: worte } = await koerper<{ sterne: number; text: string }>(c)
  const besuch = besuchVon(c.get('zustand'), c.get('ich').id, c.req.param('id'))
  const anzahl = zahl(sterne)
  if (![1, 2, 3, 4, 5].includes(anzahl) || text(worte).length > BEWERTUNG_MAX) {
    throw new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
  }
  // One for each visit, also when another device sends it again.
  if (besuch.sterne) return c.json({ ok: true })
  Object.assign(besuch, { sterne: anzahl, text: text(worte).trim() })
  stimmeGeben(c.get('zustand'), besuch.von, besuch.betrieb, anzahl)
  return c.json({ ok: true })
})

function alsCheckin(zustand: Zustand, ich: string, id: string, schon: boolean): PartnerCheckin {
  const besuch = finden(zustand.partner.besuche, id)
  const betrieb = betriebVon(zustand, besuch.betrieb)
  const { name, ort, vorteil = '' } = betrieb
  const zeit = (ms: number) => new Date(ms).toISOString()
  const erlebnis = dabeiBei(zustand, ich, besuch.erlebnis)
  const gesagt = nurLesen(zustand.pimo.karten)[ich]?.nachher[id] !== undefined
  return {
    ...{ id, partner: name, ort, vorteil, schon },
    server_zeit: zeit(jetzt()),
    gueltig_bis: zeit(besuch.wann + GILT_MS),
    bewertet: besuch.sterne !== undefined,
    buchungen: buchungenVon(zustand, zustand.partner.buchungen, ich)
      .filter(
        ([, eine]) =>
          eine.betrieb === besuch.betrieb &&
          eine.erschienen &&
          betriebstag(eine.start, betrieb) === besuch.tag,
      )
      .map(([buchung]) => buchung),
    ...(erlebnis && besuch.erlebnis
      ? { wie_wars: { ab: zeit(erlebnis.ende), ziel: 'erlebnis', ziel_id: besuch.erlebnis } }
      : !gesagt && { wie_wars: { ab: zeit(besuch.wann + GILT_MS), ziel: 'partner', ziel_id: id } }),
    raum_frage: raumFrage(zustand, besuch.betrieb, ich),
  }
}

/** A visit that is over, and of which the member has not said yet how it was. */
export const zuFragen = (
  zustand: Zustand,
  ich: string,
  frischMs: number,
  gesagt: Readonly<Record<string, boolean>>,
) =>
  besucheVon(zustand.partner.besuche, ich)
    .filter(([id, { wann, erlebnis }]) => {
      const her = jetzt() - wann
      return !erlebnis && her >= GILT_MS && her < frischMs && gesagt[id] === undefined
    })
    .map(([id, { betrieb }]) => ({ id, name: zustand.partner.betriebe[betrieb]?.name ?? '' }))
    .find(({ name }) => name)
