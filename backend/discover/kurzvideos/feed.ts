import { createHash } from 'node:crypto'
import type { Kurzvideogrund, Kurzvideoseite } from '../../../src/discover/videos/typen'
import { TAG } from '../../bremsen'
import { nurLesen } from '../../lager/beobachten'
import { aufenthalt, luftlinie } from '../../map/ort'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { kurzvideoFuer } from './kurzvideoFuer'
import { darfSehen, type Eines, offeneRaeume } from './sichtbar'

const JE_SEITE = 10
const NAH_KM = 30
const NEU_MS = 7 * TAG

/** So much newer a video counts for its reason: what is near, of one's own rooms, and simply new takes turns. */
const VORSPRUNG: Record<Kurzvideogrund, number> = { raum: 2 * TAG, naehe: TAG, neu: 0 }

/** Why the member is shown each video. */
export function gruendeFuer(zustand: Zustand, ich: string): (video: Eines) => Kurzvideogrund[] {
  const raeume = offeneRaeume(zustand, ich)
  const hier = aufenthalt(zustand, ich)?.punkt
  return ({ von, raum, wo, at }) => {
    const gruende: [Kurzvideogrund, unknown][] = [
      ['raum', raum && raeume.includes(raum) && offeneRaeume(zustand, von).includes(raum)],
      ['naehe', hier && wo && luftlinie(hier, wo) <= NAH_KM],
      ['neu', jetzt() - at < NEU_MS],
    ]
    return gruende.flatMap(([grund, gilt]) => (gilt ? grund : []))
  }
}

/**
 * The videos behind this place. A place is a video's own rank, which only its author's and the member's rooms and towns
 * change: what arrives or goes meanwhile moves no other, so none comes twice and none is left out.
 */
export function feed(zustand: Zustand, ich: string, ab: string): Kurzvideoseite {
  const gruende = gruendeFuer(zustand, ich)
  const alle = Object.entries(nurLesen(zustand.kurzvideos.videos))
    .filter(([, video]) => video.stand === 'approved' && video.oeffentlich && !video.film)
    .filter(([, video]) => !video.ausgeblendet[ich] && darfSehen(zustand, ich, video))
    .map(([id, video]) => ({ id, video, platz: platz(id, video, gruende(video)) }))
    .filter(({ platz }) => !ab || platz < ab)
    .sort((a, b) => (a.platz < b.platz ? 1 : -1))
  const seite = alle.slice(0, JE_SEITE)
  return {
    videos: seite.map(({ id, video }) => kurzvideoFuer(zustand, ich, id, video, gruende(video))),
    weiter: alle.length > seite.length ? (seite.at(-1)?.platz ?? null) : null,
  }
}

/** Compares as text: a time, and the id for those of the same moment. */
function platz(id: string, { at }: Eines, gruende: Kurzvideogrund[]): string {
  const vorsprung = gruende.reduce((summe, grund) => summe + VORSPRUNG[grund], 0)
  // Up to a day apart, so that what one person has posted in a row doesn't follow in a row.
  const streuung = (createHash('sha256').update(id).digest().readUInt16BE() / 65_536) * TAG
  return `${String(Math.round(at + vorsprung + streuung)).padStart(15, '0')}.${id}`
}
