import { Abweisung } from '../../Abweisung'
import { text } from '../../lesen'
import { tagUm } from '../../tage'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { meins } from '../meinProfil'
import { ortsnameLesen, punktLesen, radiusLesen } from './standort'

const RADIEN = [10, 25, 50, 100]

/** Where the member travels: for that time it counts in place of the home. */
export const reise = modul()

reise.put('/me/reise', async (c) => {
  const gesagt = await koerper<{
    city: string
    lat: number
    lon: number
    date_from: string
    date_to: string
    radius_km: number
  }>(c)
  const ort = ortsnameLesen(gesagt.city)
  if (!ort) throw new Abweisung(400, t('abw.ort', 'Diesen Ort kennen wir nicht.'))
  const von = tagLesen(gesagt.date_from)
  const bis = tagLesen(gesagt.date_to)
  if (bis && (bis < tagUm() || (von && bis < von))) {
    throw new Abweisung(
      400,
      t('abw.reise_ende', 'Das Ende der Reise liegt vor ihrem Anfang oder ist schon vorbei.'),
    )
  }
  const punkt = punktLesen(gesagt.lat, gesagt.lon)
  meins(c).reise = { ort, ...punkt, von, bis, radius_km: radiusLesen(gesagt.radius_km, RADIEN) }
  return c.json({ ok: true })
})

reise.delete('/me/reise', (c) => {
  delete meins(c).reise
  return c.json({ ok: true })
})

/** A day as "2026-10-03", which the calendar must have. */
function tagLesen(wert: unknown): string | undefined {
  const tag = text(wert).trim()
  if (!tag) return undefined
  const zeit = /^\d{4}-\d{2}-\d{2}$/.test(tag) ? Date.parse(`${tag}T12:00:00Z`) : Number.NaN
  if (Number.isNaN(zeit) || new Date(zeit).toISOString().slice(0, 10) !== tag) {
    throw new Abweisung(400, t('abw.reise_tag', 'Schreib das Datum so: 2026-10-03.'))
  }
  return tag
}
