import { eintrag } from '../../src/shell/eintrag'
import { TAG } from '../bremsen'
import { status } from '../friends/freundschaft'
import { geht } from '../friends/zeigen'
import { vorbei } from '../friends/zueinander'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { gehoertZu } from './publikum'
import type { GespeicherteStory } from './typen'

type Eine = NurLesbar<GespeicherteStory>

export const endet = ({ at }: Pick<Eine, 'at'>): number => at + TAG

export const laeuft = (story: Pick<Eine, 'at'>): boolean => jetzt() < endet(story)

/**
 * Whether a member may see a story right now. Lists, counts, rings, bytes and whatever is done with one ask here, each
 * time. An album stays open to those whom the story was for.
 */
function darfSehen(zustand: Zustand, ich: string, story: Eine): boolean {
  const { von } = story
  if (von === ich) return true
  return (
    !geht(zustand, von) &&
    story.stand === 'approved' &&
    !story.film &&
    (laeuft(story) || story.album === true) &&
    !vorbei(zustand, ich, von) &&
    story.geheim === undefined &&
    !ausgeschlossen(zustand, ich, story) &&
    gehoertZu(zustand, ich, story)
  )
}

/** Whoever is kept out sees none, whatever its audience: so do the friends who are not among those chosen. */
function ausgeschlossen(zustand: Zustand, ich: string, { von }: Eine): boolean {
  const wen = eintrag(nurLesen(zustand.stories.ausschluss), von)
  if (wen?.draussen && ich in wen.draussen) return true
  if (wen?.modus === 'ausser') return ich in wen.ausser
  return wen?.modus === 'nur' && !(ich in wen.nur) && status(zustand, von, ich) === 'freunde'
}

const nachVon = verzeichnis<GespeicherteStory>(({ von }) => von)

/** All that are kept of somebody's stories. */
export const alleVon = ({ stories }: Zustand, wer: string): [id: string, Eine][] =>
  nachVon(stories.stories, wer)

/** Somebody's stories of the last day, in the order in which they play: a series stays together. */
export function laufendeVon(zustand: Zustand, wer: string): [id: string, Eine][] {
  const alle = alleVon(zustand, wer).filter(([, eine]) => laeuft(eine) && eine.geheim === undefined)
  const beginn = new Map<string, number>()
  for (const [, { serie, at }] of alle) {
    if (serie) beginn.set(serie, Math.min(at, beginn.get(serie) ?? at))
  }
  const ab = ({ serie = '', at }: Eine) => beginn.get(serie) ?? at
  return alle.sort(([, a], [, b]) => ab(a) - ab(b) || (a.folge ?? 0) - (b.folge ?? 0) || a.at - b.at)
}

/** Those that the member may see. */
export const sichtbareVon = (zustand: Zustand, ich: string, wer: string): [id: string, Eine][] =>
  laufendeVon(zustand, wer).filter(([, eine]) => darfSehen(zustand, ich, eine))

/** What of somebody's album the member may see, the newest first. */
export const albumVon = (zustand: Zustand, ich: string, wer: string): [id: string, Eine][] =>
  alleVon(zustand, wer)
    .filter(([, eine]) => eine.album && darfSehen(zustand, ich, eine))
    .sort(([, a], [, b]) => b.at - a.at)

/** A story by its id from outside, where the member may see it. */
export function sichtbare(zustand: Zustand, ich: string, id: unknown): GespeicherteStory | undefined {
  const story = eintrag(zustand.stories.stories, id)
  return story && darfSehen(zustand, ich, story) ? story : undefined
}
