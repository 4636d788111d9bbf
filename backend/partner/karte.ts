import { guenstigste } from '../../src/partner/guenstigste'
import type { Kartenpartner, PartnerImBild, Sparte } from '../../src/partner/typen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { zahl } from '../lesen'
import { t } from '../texte'
import { modul } from '../umgebung'
import { aktionenVon, angebotVon, fotosVon } from './betriebe'
import { SPARTEN } from './sparten'
import type { Betrieb } from './typen'

/** More in one answer than a map can show apart. */
const HOECHSTENS = 1000

/** Partner businesses on any map. */
export const karte = modul()

karte.get('/partner/kategorien', (c) =>
  c.json<{ hauptsparten: Sparte[] }>({
    hauptsparten: Object.entries(SPARTEN).map(([id, [emoji, farbe, ...kategorien]]) => ({
      ...{ id, emoji, farbe, kategorien },
    })),
  }),
)

karte.get('/partner/karte', (c) => {
  bremsen(c, 'partnerkarte', 1500)
  const grenzen = (c.req.query('bbox') ?? '').split(',').map(zahl)
  if (grenzen.length !== 4) {
    throw new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
  }
  const [w, s, e, n] = grenzen as [number, number, number, number]
  const [sparten, kategorie] = [c.req.query('sparte')?.split(','), c.req.query('kategorie')]
  const hoechstens = Math.min(HOECHSTENS, zahl(c.req.query('limit')) || HOECHSTENS)
  const drin = Object.entries(nurLesen(c.get('zustand').partner.betriebe)).filter(
    ([, { punkt, hauptsparte, kategorie: eine }]) => {
      const [lat, lon] = punkt
      // Across the date line the west lies beyond the east.
      const quer = w <= e ? lon >= w && lon <= e : lon >= w || lon <= e
      const gesucht = (!sparten || sparten.includes(hauptsparte)) && (!kategorie || kategorie === eine)
      return quer && lat >= s && lat <= n && gesucht
    },
  )
  return c.json<PartnerImBild>({
    partner: drin.slice(0, hoechstens).map(([id, betrieb]) => alsKartenpartner(id, betrieb as Betrieb)),
    mehr: drin.length > hoechstens,
  })
})

function alsKartenpartner(id: string, betrieb: NurLesbar<Betrieb> & Betrieb): Kartenpartner {
  const { name, hauptsparte, kategorie, ort, vorteil, punkt, leistungen } = betrieb
  const ab = guenstigste(leistungen)
  return {
    ...{ id, name, hauptsparte, kategorie, ort, vorteil, lat: punkt[0], lon: punkt[1] },
    angebot: angebotVon(betrieb),
    foto: fotosVon(id, betrieb)[0],
    aktion: aktionenVon(betrieb)[0]?.titel ?? '',
    ...(ab && {
      preis_ab: { rappen: ab.preis_rappen, waehrung: ab.waehrung, einheit: ab.preis_einheit ?? 'person' },
    }),
  }
}
