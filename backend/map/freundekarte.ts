import type { Freigabe as Gezeigt, KartenDaten, Wolke } from '../../src/map/typen'
import { eintrag } from '../../src/shell/eintrag'
import type { Freigabedauer } from '../../src/texts/kennungen/freigabe'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { nameVon } from '../chats/wer'
import { freundeVon } from '../friends/freundschaft'
import { zueinander } from '../friends/zueinander'
import { wahr, zahl } from '../lesen'
import { hauptfoto } from '../profile/hauptfoto'
import { meins } from '../profile/meinProfil'
import { punktLesen } from '../profile/ort/standort'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { anmeldungZu, koerper, modul, type Ruf, tokenHash } from '../umgebung'
import type { Zustand } from '../zustand'
import {
  artVon,
  aufhoeren,
  bewegungVon,
  freigabeLesen,
  freigabeVon,
  gezeigt,
  ortFuer,
  teilt,
  zaehlt,
  zuletzt,
} from './freigabe'
import { wolken } from './wolken'

const STUNDE = 3600_000
const DAUER: Record<Freigabedauer, number | undefined> = {
  '1h': STUNDE,
  '8h': 8 * STUNDE,
  '24h': 24 * STUNDE,
  immer: undefined,
}

/** The map of friends: who shows whom where they are, and where something is going on. */
export const freundekarte = modul()

const meine = (c: Ruf) => freigabeVon(c.get('zustand'), c.get('ich').id)

freundekarte.get('/me/karte', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const freunde = freundeVon(zustand, ich).filter((wer) => zueinander(zustand, ich, wer) === 'verbunden')
  const eine = freigabeLesen(zustand, ich)
  const { ort } = eine
  return c.json<KartenDaten>({
    auf_karte: freunde.flatMap((wer) => {
      const da = ortFuer(zustand, wer, ich)
      if (!da) return []
      const { lat, lon, um } = da
      const zeile = { user_id: wer, ...wieGezeigt(zustand, wer), lat, lon, zuletzt_min: zuletzt(um) }
      return [{ ...zeile, bewegung: bewegungVon(da), befinden: zustand.chats.befinden[wer] }]
    }),
    ich: ort && { lat: ort.lat, lon: ort.lon, bewegung: bewegungVon(ort) },
    ...wieGezeigt(zustand, ich),
    freigabe: gezeigt(eine),
    auswahl: [...eine.auswahl],
    freunde: freunde.map((wer) => ({ user_id: wer, name: nameVon(zustand, wer) })),
    einwilligung: eine.einwilligung > 0,
  })
})

const wieGezeigt = (zustand: Zustand, wer: string) => ({
  name: nameVon(zustand, wer),
  foto: hauptfoto(zustand, wer),
  avatar: eintrag(zustand.media.avatare, wer),
})

freundekarte.get('/me/karte/freigabe', (c) =>
  c.json<Gezeigt>(gezeigt(freigabeLesen(c.get('zustand'), c.get('ich').id))),
)

freundekarte.put('/me/karte/freigabe', async (c) => {
  const gesagt = await koerper<{ modus: string; dauer: string; freunde: string[]; einwilligung: boolean }>(c)
  const eine = meine(c)
  const { modus } = gesagt
  if (modus === 'aus' || modus === 'geist') {
    aufhoeren(eine, modus)
    return c.json({ ok: true })
  }
  const { dauer } = gesagt
  if (
    (modus !== 'alle' && modus !== 'auswahl') ||
    typeof dauer !== 'string' ||
    !Object.hasOwn(DAUER, dauer)
  ) {
    throw new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
  }
  if ((!eine.einwilligung && !wahr(gesagt.einwilligung)) || !meins(c).einwilligungen.standort) {
    throw new Abweisung(
      403,
      t('abw.karte_einwilligung', 'Bitte stimme zuerst zu, dass deine Freunde deinen ungefähren Ort sehen.'),
    )
  }
  const gewaehlt = Array.isArray(gesagt.freunde) ? gesagt.freunde : []
  const auswahl = freundeVon(c.get('zustand'), c.get('ich').id).filter((wer) => gewaehlt.includes(wer))
  if (modus === 'auswahl' && !auswahl.length) {
    throw new Abweisung(400, t('abw.karte_niemand', 'Wähle mindestens einen Freund aus.'))
  }
  const ms = DAUER[dauer as Freigabedauer]
  const einwilligung = eine.einwilligung || jetzt()
  Object.assign(eine, { modus, auswahl, bis: ms && jetzt() + ms, einwilligung, durch: anmeldungZu(c) })
  return c.json({ ok: true })
})

freundekarte.put('/me/karte/bewegung', async (c) => {
  const { an } = await koerper<{ an: boolean }>(c)
  const eine = meine(c)
  eine.bewegung = wahr(an)
  if (eine.ort && !eine.bewegung) {
    delete eine.ort.art
    delete eine.ort.kmh
  }
  return c.json({ ok: true })
})

freundekarte.delete('/me/karte/einwilligung', (c) => {
  const eine = meine(c)
  aufhoeren(eine)
  eine.einwilligung = 0
  return c.json({ ok: true })
})

interface Meldung {
  lat: number
  lon: number
  kmh: number
  hoehe_m: number
  steigen_m_min: number
  aktivitaet: string
}

freundekarte.post('/me/karte/standort', async (c) => {
  bremsen(c, 'kartenort', 60)
  const gemeldet = await koerper<Meldung>(c)
  const eine = meine(c)
  if (!teilt(eine)) {
    throw new Abweisung(409, t('abw.karte_aus', 'Du teilst deinen Standort gerade nicht.'))
  }
  const melder = {
    anmeldung: anmeldungZu(c),
    browser: c.get('zustand').auth.sitzungen[tokenHash(c)]?.browser,
  }
  const wo = { ...punktLesen(gemeldet.lat, gemeldet.lon), um: jetzt(), ...melder }
  if (!zaehlt(eine, melder)) return c.json({ ok: true })
  const kmh = zahl(gemeldet.kmh)
  const { aktivitaet, hoehe_m, steigen_m_min } = gemeldet
  const unterwegs = { art: artVon(aktivitaet, kmh, zahl(hoehe_m), zahl(steigen_m_min)), kmh }
  const bekannt = gemeldet.aktivitaet !== undefined || gemeldet.kmh !== undefined
  eine.ort = eine.bewegung && bekannt ? { ...wo, ...unterwegs } : wo
  return c.json({ ok: true })
})

freundekarte.get('/me/karte/wolken', (c) =>
  c.json<{ zellen: Wolke[] }>({ zellen: wolken(c.get('zustand'), c.get('ich').id) }),
)
