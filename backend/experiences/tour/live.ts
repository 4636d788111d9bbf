import type { Live, Partnerweg } from '../../../src/experiences/tour/typen'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { bremsen, MINUTE } from '../../bremsen'
import { entzogen, werHier } from '../../chats/wer'
import { nurLesen } from '../../lager/beobachten'
import { text, zahl } from '../../lesen'
import { luftlinie } from '../../map/ort'
import { jetzt } from '../../uhr'
import { koerper, modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { eventchatId } from '../eventchat'
import { hier } from '../hier'
import { istDort, laeuft } from '../sichtbar'
import type { Eines } from '../typen'
import type { Standort } from './typen'
import { entlang, orteVon, routeVon } from './weg'

/** So long before a tour begins those who take part can find each other. */
const VORHER_MS = 3 * 60 * MINUTE
/** After so long without a word from their page nobody is where they were. */
const STILL_MS = 2 * MINUTE
const UMKREIS_MAX = 20

/** Where the others of a tour are, and what lies along the way. */
export const live = modul()

live.get('/me/erlebnisse/:id/live', (c) => {
  const { zustand, ich, id, eines } = hier(c)
  const dort = istDort(zustand, ich, eines)
  const leute = dort ? unterwegs(zustand, ich, id, eines) : []
  return c.json<Live>({
    aktiv: dort && istLive(eines),
    von: serverZeit(eines.start - VORHER_MS),
    leute: leute.map(({ punkt, um, ...einer }) => ({ ...einer, vor_s: Math.round((jetzt() - um) / 1000) })),
    ich_teile: leute.some((einer) => einer.ich),
  })
})

live.delete('/me/erlebnisse/:id/live', (c) => {
  const { zustand, ich, id } = hier(c)
  delete zustand.tour.standorte[schluessel(id, ich)]
  return c.json({ ok: true })
})

live.post('/me/erlebnisse/:id/route/partner', async (c) => {
  const { kategorie, km_radius } = await koerper<{ kategorie: string; km_radius: number }>(c)
  const { zustand, eines } = hier(c)
  bremsen(c, 'partnernaehe', 300)
  const km = Math.min(UMKREIS_MAX, zahl(km_radius))
  const linie = routeVon(eines).voll ? entlang(orteVon(eines)) : []
  const nahe = Object.entries(nurLesen(zustand.partner.betriebe))
    .map(
      ([
        id,
        {
          name,
          kategorie,
          ort,
          vorteil,
          punkt: [lat, lon],
        },
      ]) => {
        const fern = Math.min(...linie.map((stelle) => luftlinie(stelle, { lat, lon })))
        return { id, name, kategorie, ort, vorteil, km_vom_weg: Math.round(fern * 10) / 10 }
      },
    )
    .filter(({ km_vom_weg }) => km_vom_weg <= km)
    .sort((a, b) => a.km_vom_weg - b.km_vom_weg)
  const gewaehlt = text(kategorie)
  return c.json<Partnerweg>({
    kategorien: [...new Set(nahe.map((einer) => einer.kategorie))].sort(),
    partner: nahe.filter((einer) => !gewaehlt || einer.kategorie === gewaehlt).slice(0, 30),
  })
})

export const schluessel = (erlebnis: string, wer: string): string => `${erlebnis} ${wer}`

/** Places are told from shortly before a tour until it ends. */
export const istLive = (eines: Eines): boolean =>
  eines.art === 'tour' && laeuft(eines) && jetzt() >= eines.start - VORHER_MS

/** Who shares their place with this member, each under the name that they have there. */
export function unterwegs(zustand: Zustand, ich: string, id: string, eines: Eines) {
  const chat = zustand.chats.chats[eventchatId(id)]
  return Object.values(nurLesen(zustand.tour.standorte)).flatMap(({ erlebnis, wer, punkt, um }) =>
    chat && punkt && erlebnis === id && !entzogen(zustand, chat, wer, ich)
      ? [
          {
            ...{ punkt, um },
            ich: wer === ich,
            name: werHier(zustand, chat, wer).name,
            gastgeber: wer === eines.gastgeber,
          },
        ]
      : [],
  )
}

/** Nobody's place outlives what it was shared for. */
export function vergessen(zustand: Zustand): void {
  const { tour, experiences } = zustand
  for (const [nummer, { erlebnis, wer, punkt, um }] of Object.entries(nurLesen(tour.standorte))) {
    const eines = nurLesen(experiences.erlebnisse)[erlebnis]
    if (!eines || !istLive(eines) || !istDort(zustand, wer, eines)) delete tour.standorte[nummer]
    // In the mountains there is no net for a while: sharing goes on where there is one again.
    else if (punkt && jetzt() - um >= STILL_MS) delete tour.standorte[nummer]?.punkt
  }
}

/** Their place of this moment. It begins with the member's tap; from then on only who still shares is followed. */
export function melden({ tour }: Zustand, neu: Omit<Standort, 'um'>, beginnt: boolean): boolean {
  const nummer = schluessel(neu.erlebnis, neu.wer)
  if (!beginnt && !tour.standorte[nummer]) return false
  tour.standorte[nummer] = { ...neu, um: jetzt() }
  return true
}
