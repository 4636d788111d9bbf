import { api } from '@/shell/daten/api'
import { t } from '@/shell/texte'
import type { Kundenraeume, Rundenzeile } from './typen'

type Raum = Pick<Rundenzeile, 'name' | 'mitglieder' | 'rolle'>

/** What the member can't take back once they have left these rooms and groups. */
export function verlusttext(raeume: readonly Raum[]): string {
  const allein = raeume.filter(({ mitglieder }) => mitglieder < 2)
  const geleitet = raeume.filter((raum) => raum.rolle === 'gastgeber' && !allein.includes(raum))
  return [
    allein.length > 0 &&
      t('rs.geht_weg', 'Mit allen Nachrichten gelöscht, weil sonst niemand dabei ist: {raeume}.', {
        raeume: namen(allein),
      }),
    geleitet.length > 0 &&
      t('rs.geht_ueber', 'Jemand anderes leitet dann: {raeume}.', { raeume: namen(geleitet) }),
  ]
    .filter(Boolean)
    .join(' ')
}

const namen = (raeume: readonly Raum[]): string => raeume.map(({ name }) => `«${name}»`).join(', ')

/** What it costs the member to leave these topics: with a protected one they leave its rooms as well. */
export async function austrittsfolgen(themen: readonly string[]): Promise<string> {
  const { meine = [] } = await api<Kundenraeume>('/me/kunden-raeume')
  const raeume = meine.filter(({ thema, geschuetzt }) => geschuetzt && themen.includes(thema))
  if (!raeume.length) return ''
  const alle = t('rs.geht_mit', 'Du verlierst deinen Platz in {raeume}.', {
    raeume: namen(raeume),
  })
  return [alle, verlusttext(raeume)].filter(Boolean).join(' ')
}
