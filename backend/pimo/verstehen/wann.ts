import { tagNach, wochentag } from '../../partner/ortszeit'
import { datumIn } from './datum'
import { muster } from './muster'
import { sinnVon } from './sinn'
import { TEIL } from './teile'
import { uhrIn } from './uhr'
import { zweistellig } from './zweistellig'

interface Wann {
  /** "2024-03-05" */
  tag?: string
  /** Some day of the week that begins with `tag`. */
  woche?: true
  /** "19:30" */
  uhr?: string
}

export interface Jetzt {
  tag: string
  uhr: string
  /** The Monday of the week that was spoken of: "Wednesday" is one of that week. */
  woche?: string
  /** What was planned before: "an hour later" counts from there. */
  geplant?: { tag: string; uhr: string }
}

/**
 * The day and the time of day that were said, by their meaning (`sinnVon`). `meist` is when such things begin: by it "at
 * eight" is in the morning or in the evening.
 */
export function wannIn(sinn: string, jetzt: Jetzt, meist = '14:00'): Wann {
  // "Friday morning" is no tomorrow.
  const gesagt = sinn.replace(/( (?:wt|kurz)\d) morgen(?= |$)/gu, '$1 frueh')
  const ab = muster('in N stunde').exec(gesagt)
  if (ab) return inStunden(Number(ab[1]), jetzt)
  const spaeter = muster('N stunde spaeter').exec(gesagt)
  if (spaeter) return inStunden(Number(spaeter[1]), jetzt.geplant ?? jetzt)
  const datum = datumIn(gesagt, jetzt.tag)
  const { uhr, rest } = uhrIn(datum.rest, Number.parseInt(meist, 10))
  return { ...(datum.tag ? { tag: datum.tag } : tagIn(rest, jetzt, uhr)), uhr }
}

/** Whether a word by itself names a day, such as one that doesn't suit. */
export const istTag = ({ wort }: { wort: string }): boolean =>
  new RegExp(`^ (?:wt\\d|heute|morgen|uebermorgen|${TEIL})`).test(sinnVon(wort))

function inStunden(stunden: number, { tag, uhr }: { tag: string; uhr: string }): Wann {
  const [stunde = 0, minute = '00'] = uhr.split(':')
  const dann = Number(stunde) + stunden
  return { tag: tagNach(tag, Math.floor(dann / 24)), uhr: `${zweistellig(dann % 24)}:${minute}` }
}

const RELATIV: Readonly<Record<string, number>> = { gestern: -1, heute: 0, morgen: 1, uebermorgen: 2 }

function tagIn(sinn: string, { tag: heute, uhr: jetzt, woche, geplant }: Jetzt, uhr?: string): Wann {
  const hat = (was: string) => muster(was).test(sinn)
  // Of two people who say so each means another week.
  if (hat('uebernaechst')) return {}
  const inTagen = muster('in N tag').exec(sinn)
  if (inTagen) return { tag: tagNach(heute, Number(inTagen[1])) }
  const tageSpaeter = muster('N tag spaeter').exec(sinn)
  if (tageSpaeter) return { tag: tagNach(geplant?.tag ?? heute, Number(tageSpaeter[1])) }

  const inWochen = muster('in N woche').exec(sinn) ?? muster('N woche spaeter|ab').exec(sinn)
  const wochen = inWochen ? Number(inWochen[1]) : hat('ineinerwoche') || hat('wt\\d woche') ? 1 : 0
  const naechsteWoche = hat('naechstewoche') && tagNach(heute, (8 - wochentag(heute)) % 7 || 7)
  const montag = naechsteWoche || woche
  const relativ = new RegExp(` (${Object.keys(RELATIV).join('|')})(?= |$)`, 'u').exec(sinn)?.[1]
  // "So 14 Uhr" is a Sunday; "heute, so um 14 Uhr" is none.
  const kurz = relativ
    ? undefined
    : (muster('kurz(\\d) t|um|\\d+|frueh|nachmittags|abends').exec(sinn) ??
        muster('an kurz(\\d)').exec(sinn))?.[1]
  const genannt = / wt(\d)/.exec(sinn)?.[1] ?? kurz
  if (genannt) {
    const tag = Number(genannt)
    if (montag) return { tag: tagNach(montag, (tag + 6) % 7) }
    const bis = (tag - wochentag(heute) + 7) % 7
    if (wochen) return { tag: tagNach(heute, bis + 7 * wochen) }
    const um = uhr ?? geplant?.uhr
    const vorbei = hat(`naechste wt${tag}`) || hat(`wt${tag} naechste`) || (um && um <= jetzt)
    return { tag: tagNach(heute, bis || (vorbei ? 7 : 0)) }
  }
  if (wochen) return { tag: tagNach(heute, 7 * wochen) }
  if (relativ) return { tag: tagNach(heute, RELATIV[relativ] ?? 0) }
  if (hat('wochenende')) return { tag: tagNach(montag || heute, montag ? 5 : (6 - wochentag(heute) + 7) % 7) }
  return naechsteWoche ? { tag: naechsteWoche, woche: true } : {}
}
