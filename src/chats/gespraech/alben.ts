import { istBildBlase } from '@/media/medium/lage'
import { alsDatum, tag } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import type { Nachricht, NachrichtId, Unterwegs } from '../typen'

/**
 * Which messages stand in one grid, as they were sent together and follow each other: the first of them maps to all,
 * each of the others to null.
 */
export function albumPlan(nachrichten: readonly Nachricht[]): Map<NachrichtId, readonly Nachricht[] | null> {
  const plan = new Map<NachrichtId, readonly Nachricht[] | null>()
  let gruppe: Nachricht[] = []
  let album = ''

  const schliessen = () => {
    if (gruppe.length > 1) for (const { id } of gruppe) plan.set(id, null)
    if (gruppe[0] && gruppe.length > 1) plan.set(gruppe[0].id, gruppe)
    gruppe = []
    album = ''
  }

  for (const nachricht of nachrichten) {
    const { medium, text } = nachricht
    const seins = medium?.album ?? ''
    const passt = seins !== '' && (istBildBlase(medium) || medium?.unscharf === true)
    if (seins === '' || seins !== album) {
      schliessen()
      if (!passt) continue
      album = seins
      gruppe = [nachricht]
    } else if (passt && !text) gruppe.push(nachricht)
  }
  schliessen()
  return plan
}

const FOLGE_MS = 120_000
const FOLGE_MIN = 4

/**
 * Between two, photos sent one after the other in quick succession stand in one grid as well. Each is still a message of
 * its own: one with a reaction shows it.
 */
function folgen(nachrichten: readonly Nachricht[], plan: ReturnType<typeof albumPlan>): void {
  let folge: Nachricht[] = []
  const schliessen = () => {
    const [erste, ...weitere] = folge
    if (erste && folge.length >= FOLGE_MIN) {
      plan.set(erste.id, folge)
      for (const { id } of weitere) plan.set(id, null)
    }
    folge = []
  }
  for (const nachricht of nachrichten) {
    const letzte = folge.at(-1)
    if (letzte && !folgtAuf(letzte, nachricht)) schliessen()
    if (istSchnappschuss(nachricht) && !plan.has(nachricht.id)) folge.push(nachricht)
    else schliessen()
  }
  schliessen()
}

const istSchnappschuss = ({ medium, text, antwort, geloescht, reaktionen_n }: Nachricht): boolean =>
  medium?.art === 'foto' &&
  istBildBlase(medium) &&
  !medium.album &&
  !text &&
  !antwort &&
  !geloescht &&
  !reaktionen_n?.length

const folgtAuf = (eine: Nachricht, andere: Nachricht): boolean =>
  eine.von_mir === andere.von_mir &&
  Math.abs((alsDatum(andere.at)?.getTime() ?? 0) - (alsDatum(eine.at)?.getTime() ?? 0)) < FOLGE_MS &&
  tag(eine.at) === tag(andere.at)

/** What was deleted of an album leaves one line. */
function geloeschte(nachrichten: readonly Nachricht[], plan: ReturnType<typeof albumPlan>): void {
  let letztes: string | undefined
  for (const { id, aus_album } of nachrichten) {
    if (aus_album && aus_album === letztes) plan.set(id, null)
    letztes = aus_album
  }
}

/** The messages with each album as one; `folgend` also puts together what was not sent as one. */
export function mitAlben(nachrichten: readonly Nachricht[], folgend = false): readonly Nachricht[] {
  const plan = albumPlan(nachrichten)
  geloeschte(nachrichten, plan)
  if (folgend) folgen(nachrichten, plan)
  if (!plan.size) return nachrichten
  return nachrichten.flatMap((nachricht) => {
    const album = plan.get(nachricht.id)
    if (album === undefined) return nachricht
    if (album === null) return []
    return { ...nachricht, album, unterwegs: gemeinsam(album) }
  })
}

/** What has not got through of an album, in one line. */
function gemeinsam(album: readonly Nachricht[]): Unterwegs | undefined {
  const offene = album.flatMap(({ unterwegs }) => unterwegs ?? [])
  if (!offene.length) return undefined
  const auftraege = offene.flatMap((einer) => einer.auftraege)
  const gescheiterte = album.flatMap(({ unterwegs }, i) =>
    unterwegs?.fehler ? `${i + 1}: ${unterwegs.fehler}` : [],
  )
  const [stockt] = offene.filter((einer) => einer.stockt)
  // Those behind one that is held up have not been tried.
  const n = stockt ? offene.length : gescheiterte.length
  const gruende = [...gescheiterte, ...(stockt?.grund ? [stockt.grund] : [])].join(' · ')
  const text = `${t('cm.album_fehlt', '{n} von {alle} nicht gesendet', { n, alle: album.length })} — ${gruende}`
  return {
    auftraege,
    stockt: stockt !== undefined,
    ...(gescheiterte.length && !stockt ? { fehler: text } : {}),
    ...(gruende && { grund: text }),
  }
}
