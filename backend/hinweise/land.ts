import type { LandFrage } from '../../src/shell/typen'
import { Abweisung } from '../Abweisung'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import { koerper, modul } from '../umgebung'

/** Asked of a member who is online from another country than the account's. */
export const landFrage = ({ konto, online_aus }: Mitglied): LandFrage | null =>
  online_aus && online_aus !== konto.country
    ? {
        ip_land_name: t(`land.${online_aus}`, online_aus),
        land_name: t(`land.${konto.country}`, konto.country),
        aendern_moeglich: true,
      }
    : null

export const land = modul()

land.post('/me/land-antwort', async (c) => {
  const { antwort } = await koerper<{ antwort: string }>(c)
  const ich = c.get('ich')
  if (antwort !== 'aendern' && antwort !== 'bleibt')
    throw new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))
  if (antwort === 'aendern' && ich.online_aus) ich.konto.country = ich.online_aus
  delete ich.online_aus
  return c.json({ ok: true })
})

land.post('/me/warnung-gesehen', (c) => {
  c.get('ich').konto.warnung = null
  return c.json({ ok: true })
})
