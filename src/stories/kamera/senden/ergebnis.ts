import type { Wartend } from '@/shell/ausgang/auftrag'
import { t } from '@/shell/texte'
import type { KameraGesendet, Kameraziele, Zielergebnis } from '../typen'

/** The outbox's row of what the camera sends. */
export const KAMERA = 'kamera'

/** What stands for it until the member has heard how it went. */
export interface Kamerabild {
  ziele: Kameraziele
  /** What the targets are called, by `freund:` or `gruppe:` and their ids. */
  namen: Record<string, string>
}

export type Kamerapost = Wartend<Kamerabild>

interface Ziel {
  art: 'story' | 'freund' | 'gruppe'
  id: string
  name: string
  ergebnis?: Zielergebnis
}

export const meineStory = () => t('kam.meine_story', 'Meine Story')

/** All that it was for, each with what has become of it. */
function zieleMit({ bild: { ziele, namen }, antwort }: Kamerapost): Ziel[] {
  const { story, freunde = {}, gruppen = {} } = (antwort ?? {}) as Partial<KameraGesendet>
  const je = (art: 'freund' | 'gruppe', ids: readonly string[], da: Record<string, Zielergebnis>) =>
    ids.map((id) => ({ art, id, name: namen[`${art}:${id}`] ?? '', ergebnis: da[id] }))
  return [
    ...(ziele.story ? [{ art: 'story' as const, id: '', name: meineStory(), ergebnis: story }] : []),
    ...je('freund', ziele.freunde, freunde),
    ...je('gruppe', ziele.gruppen, gruppen),
  ]
}

/** Whoever the reply doesn't name has got it. */
const hat = ({ ergebnis }: Ziel): boolean => !ergebnis || ergebnis.ok

export const allesDa = (post: Kamerapost): boolean => !post.fehler && zieleMit(post).every(hat)

/** The call once more, for those alone whom it has not reached. */
export function nochmalAn(post: Kamerapost): Kamerapost['ruf'] {
  const fehlt = zieleMit(post).filter((ziel) => !post.angekommen || !hat(ziel))
  const ids = (art: Ziel['art']) => fehlt.flatMap((ziel) => (ziel.art === art ? ziel.id : []))
  const ziele: Kameraziele = {
    ...post.bild.ziele,
    freunde: ids('freund'),
    gruppen: ids('gruppe'),
    story: ids('story').length > 0,
  }
  return { ...post.ruf, felder: { ...post.ruf.felder, ziele: JSON.stringify(ziele) } }
}

/** A line for each target. */
export const bericht = (post: Kamerapost): string =>
  zieleMit(post)
    .map((ziel) => {
      const grund = hat(ziel) ? '' : (ziel.ergebnis?.fehler ?? ziel.ergebnis?.reason)
      return `${hat(ziel) ? '✓' : '✕'} ${ziel.name}${grund ? ` — ${grund}` : ''}`
    })
    .join('\n')

/** After a full success. */
export function dank(post: Kamerapost): string {
  const namen = zieleMit(post).flatMap(({ art, name }) => (art === 'story' ? [] : name))
  const [name] = namen
  if (name === undefined) return t('kam.alles_gesendet', 'Gesendet.')
  if (namen.length > 1) return t('snap.gesendet_n', 'Gesendet an {n} ✓', { n: namen.length })
  // Opened without a connection the camera knows nobody's name.
  return name ? t('snap.gesendet_an', 'Gesendet an {name} ✓', { name }) : t('kam.alles_gesendet', 'Gesendet.')
}
