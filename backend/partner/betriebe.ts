import type { Partner, Slots } from '../../src/partner/typen'
import { Abweisung } from '../Abweisung'
import type { NurLesbar } from '../lager/beobachten'
import { teilAntwort } from '../media/chatmedien/teilAntwort'
import { bildHolen } from '../profile/bildAntwort'
import { demofilmDa } from '../saat/betriebe/film'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { betriebVon } from './buchen'
import { ortstag } from './ortszeit'
import { hatKalender, slotsVon } from './slots'
import { sterneVon } from './sterne/stimmen'
import type { Betrieb } from './typen'

/** The public pages of partner businesses. */
export const betriebe = modul()

betriebe.get('/partner/:id', (c) => {
  const id = c.req.param('id')
  return c.json<Partner>(alsPartner(c.get('zustand'), id))
})

betriebe.get('/partner/:id/slots', (c) => {
  const [zustand, id] = [c.get('zustand'), c.req.param('id')]
  const betrieb = betriebVon(zustand, id)
  if (!hatKalender(betrieb)) return c.json<Slots>({ kalender: false })
  const slots = slotsVon(zustand, id, betrieb).map(({ wann: _, ...slot }) => slot)
  return c.json<Slots>({ kalender: true, slots })
})

/** To the business's own booking system. */
betriebe.get('/partner/:id/buchen', (c) => {
  const { buchen_url = '' } = betriebVon(c.get('zustand'), c.req.param('id'))
  if (!/^https?:\/\//i.test(buchen_url)) throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  return c.redirect(buchen_url)
})

betriebe.get('/partner/:id/foto/:nr', async (c) => {
  const { id, nr } = c.req.param()
  if (!fotosVon(id, betriebVon(c.get('zustand'), id)).includes(`/partner/${id}/foto/${nr}`)) {
    throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  }
  const bild = await bildHolen(c, `betrieb-${id}-${nr}`)
  return c.body(new Uint8Array(bild), 200, {
    'Content-Type': 'image/jpeg',
    'Cache-Control': 'public, max-age=86400',
  })
})

betriebe.get('/partner/:id/film', async (c) => {
  const id = c.req.param('id')
  if (!betriebVon(c.get('zustand'), id).film)
    throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  await demofilmDa(c, id)
  return teilAntwort(c, `betriebsfilm-${id}`, {
    'Content-Type': 'video/mp4',
    'Cache-Control': 'public, max-age=86400',
  })
})

export const fotosVon = (id: string, { fotos }: Pick<Betrieb, 'fotos'>): string[] =>
  Array.from({ length: fotos }, (_, nr) => `/partner/${id}/foto/${nr}`)

/** What has not ended there yet. */
export const aktionenVon = ({ aktionen, zone }: Pick<Betrieb, 'aktionen' | 'zone'>) =>
  aktionen.filter(({ bis }) => bis >= ortstag(jetzt(), zone))

/** The offer of the week, for as long as it holds. */
export const angebotVon = ({
  angebot,
  angebot_bis = '',
  zone,
}: NurLesbar<Pick<Betrieb, 'angebot' | 'angebot_bis' | 'zone'>>): string | undefined =>
  angebot_bis >= ortstag(jetzt(), zone) ? angebot : undefined

function alsPartner(zustand: Zustand, id: string): Partner {
  const betrieb = betriebVon(zustand, id)
  const { summe, anzahl } = sterneVon(zustand, id, betrieb)
  const { name, kategorie, hauptsparte, ort, vorteil, beschreibung } = betrieb
  const { oeffnungszeiten, website, links, buchen_url } = betrieb
  return {
    ...{ id, name, kategorie, hauptsparte, ort, vorteil, beschreibung },
    angebot: angebotVon(betrieb),
    ...{ oeffnungszeiten, website, links, buchen_url },
    fotos: fotosVon(id, betrieb),
    leistungen: betrieb.leistungen.map(({ plaetze: _, minuten: __, ...leistung }) => leistung),
    ...(betrieb.film && { videos: [{ id: 'film', url: `/partner/${id}/film` }] }),
    aktionen: aktionenVon(betrieb),
    kalender: hatKalender(betrieb),
    ...(anzahl && { bewertung: { sterne: (summe / anzahl).toFixed(1), anzahl } }),
  }
}
