import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { t } from '@/shell/texte'
import type { Austritt, Kundenraeume, Rundenzeile } from './typen'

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

/** What the member, or somebody else, has planned in these rooms and protected topics: it is off once they are out. */
export async function absagetext(raeume: readonly string[], wer?: Person): Promise<string> {
  return absagen(await austritte(raeume, wer), wer)
}

interface Person {
  user_id: string
  name: string
}

const austritte = (raeume: readonly string[], wer?: Person): Promise<Austritt[]> =>
  Promise.all(
    raeume.map((raum) =>
      api<Austritt>(pfad`/me/austritt?raum=${raum}&wer=${wer?.user_id ?? ''}`).catch(
        // Nobody is held back for want of this answer.
        (): Austritt => ({ abgesagt: [] }),
      ),
    ),
  )

function absagen(alle: readonly Austritt[], wer?: Person): string {
  const titel = namen(alle.flatMap(({ abgesagt }) => abgesagt.map((name) => ({ name }))))
  if (!titel) return ''
  return wer
    ? t('rs.sagt_ab_andere', 'Abgesagt wird dann, was {name} geplant hat: {titel}.', {
        name: wer.name,
        titel,
      })
    : t('rs.sagt_ab', 'Abgesagt wird dann, was du geplant hast: {titel}.', { titel })
}

const namen = (raeume: readonly Pick<Raum, 'name'>[]): string =>
  raeume.map(({ name }) => `«${name}»`).join(', ')

/** What it costs the member to leave these topics: with a protected one they leave its rooms as well. */
export async function austrittsfolgen(themen: readonly string[]): Promise<string> {
  const { meine = [] } = await api<Kundenraeume>('/me/kunden-raeume')
  const raeume = meine.filter(({ thema, geschuetzt }) => geschuetzt && themen.includes(thema))
  const alle =
    raeume.length > 0 &&
    t('rs.geht_mit', 'Du verlierst deinen Platz in {raeume}.', {
      raeume: namen(raeume),
    })
  const dort = await austritte(themen)
  const gesperrte = dort.some(({ gesperrt = 0 }) => gesperrt > 0)
  return [
    alle,
    gesperrte && t('rs.geht_gesperrt', 'Auch die Räume, die du dort gesperrt hast, verlässt du.'),
    verlusttext(raeume),
    absagen(dort),
  ]
    .filter(Boolean)
    .join(' ')
}
