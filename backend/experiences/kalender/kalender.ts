import { Abweisung } from '../../Abweisung'
import { webMitglied } from '../../auth/webanmeldung'
import { TAG } from '../../bremsen'
import { finden } from '../../finden'
import { aboGeben, aboVon } from '../../kalenderabo'
import { kalenderdatei, type Termin } from '../../kalenderdatei'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { inSprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import { modul, type Ruf } from '../../umgebung'
import { websiteAdresse } from '../../website/website'
import { darfSehen, geschuetzt, istPrivat } from '../sichtbar'
import { istDabei } from '../teilnehmen'
import { titelAussen } from '../titelAussen'
import { tourAntwort, tourFuer } from '../tour/seite'
import type { Ereignis } from '../typen'

/** So far back a calendar still shows what was. */
const RUECKBLICK = 60 * TAG

/** What members have planned, in the calendar of their phone. */
export const kalender = modul()

kalender.post('/me/erlebnis-kalender-abo', (c) =>
  c.json(aboGeben(c, c.get('zustand').experiences.kalender, '/kalender')),
)

kalender.get('/kalender/:datei', (c) => {
  const zustand = c.get('zustand')
  const ich = aboVon(c, zustand.experiences.kalender)
  if (!ich) throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  const seine = Object.entries(nurLesen(zustand.experiences.erlebnisse)).filter(
    ([, eines]) =>
      eines.status === 'offen' &&
      eines.ende > jetzt() - RUECKBLICK &&
      istDabei(eines, ich.id) &&
      darfSehen(zustand, ich.id, eines),
  )
  return inSprache(ich.konto.language, () =>
    alsDatei(
      c,
      seine.map(([id, eines]) => termin(c, id, eines)),
    ),
  )
})

/** The link that members share. It leads into the app, into a calendar, or to the map of a tour. */
kalender.get('/erlebnis', (c) => {
  const { id = '', einladung, ics, karte } = c.req.query()
  if (ics !== '1') {
    // Whoever the app has brought here signed in wants to see the tour, not the app again.
    const tour = einladung ? undefined : tourFuer(c, id)
    if (tour && (tour.dabei || karte === '1')) return tourAntwort(c, tour)
    const code = einladung ? `?einladung=${encodeURIComponent(einladung)}` : ''
    return c.redirect(`${websiteAdresse(c)}/erlebnis/${encodeURIComponent(id)}${code}`)
  }
  const zustand = c.get('zustand')
  const eines = finden(nurLesen(zustand.experiences.erlebnisse), id)
  // What is not for all opens for whom the app has brought here signed in.
  const leser = webMitglied(c)
  const fuerAlle = !geschuetzt(eines) && !istPrivat(eines)
  if (eines.status !== 'offen' || !(fuerAlle || (leser && darfSehen(zustand, leser.id, eines))))
    throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  return alsDatei(c, [termin(c, id, eines)])
})

const alsDatei = (c: Ruf, termine: Termin[]) =>
  c.body(kalenderdatei('VELUN', termine), 200, {
    'Content-Type': 'text/calendar; charset=utf-8',
    'Cache-Control': 'no-store',
  })

/** Others may look into a calendar: of a protected topic it tells no more than when. */
function termin(c: Ruf, id: string, eines: NurLesbar<Ereignis>): Termin {
  const { start, ende, titel, treffpunkt, text } = eines
  if (geschuetzt(eines)) return { id, start, ende, titel: titelAussen(eines) }
  const url = `${websiteAdresse(c)}/erlebnis?id=${id}`
  return { id, start, ende, titel, ort: treffpunkt, text, url }
}
