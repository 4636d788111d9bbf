import type { WischBetrieb } from '../../src/discover/typen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { aufenthalt, kmBis } from '../map/ort'
import { t } from '../texte'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { angebotVon, fotosVon } from './betriebe'
import { betriebVon } from './buchen'

/** Partner businesses between the people to meet, and how often members see them. */
export const deck = modul()

deck.post('/me/wisch-betriebe/:id/zaehlen', async (c) => {
  const { art } = await koerper<{ art: string }>(c)
  const betrieb = betriebVon(c.get('zustand'), c.req.param('id'))
  if (art !== 'gezeigt' && art !== 'angesehen') {
    throw new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
  }
  bremsen(c, 'betriebe zaehlen', 200)
  betrieb[art]++
  return c.json({ ok: true })
})

/** Those for a member's deck, the nearest first. */
export function betriebeFuer(zustand: Zustand, ich: string, verborgen: readonly string[]): WischBetrieb[] {
  const hier = aufenthalt(zustand, ich)
  return Object.entries(zustand.partner.betriebe)
    .filter(([id]) => !verborgen.includes(id))
    .map(([id, betrieb]) => {
      const { name, hauptsparte, ort, punkt, angebot_bis, vorteil } = betrieb
      const angebot = angebotVon(betrieb)
      return {
        id,
        name,
        foto: fotosVon(id, betrieb)[0],
        hauptsparte,
        ort,
        distanz_km: kmBis(hier, { lat: punkt[0], lon: punkt[1] }),
        ...(angebot && { angebot, angebot_bis }),
        vorteil,
      }
    })
    .sort((a, b) => (a.distanz_km ?? 0) - (b.distanz_km ?? 0))
}
