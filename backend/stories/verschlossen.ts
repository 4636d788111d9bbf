import type { Auflage } from '../../src/stories/typen'
import { neueId } from '../kennung'
import type { NurLesbar } from '../lager/beobachten'
import type { Lager } from '../lager/lager'
import {
  bytesEntschluesseln,
  bytesVerschluesseln,
  entschluesseln,
  verschluesseln,
} from '../lager/verschluesseln'
import { jetzt } from '../uhr'
import type { GespeicherteStory } from './typen'

/** The member's private area: whoever gets hold of the stored files and records sees nothing of what lies in it. */

const zweck = (id: string) => `story ${id}`

const umgeschrieben = (lager: Lager, story: GespeicherteStory, wie: (inhalt: Buffer) => Buffer): void => {
  const { dateien } = lager
  for (const [welche, name] of Object.entries(story.dateien) as [keyof typeof story.dateien, string][]) {
    const inhalt = dateien.lesen(name)
    if (!inhalt) continue
    const neu = neueId()
    dateien.schreiben(neu, wie(inhalt))
    dateien.loeschen(name)
    story.dateien[welche] = neu
  }
}

export function einschliessen(lager: Lager, id: string, story: GespeicherteStory): void {
  umgeschrieben(lager, story, (inhalt) => bytesVerschluesseln(lager, inhalt, zweck(id)))
  story.geheim = verschluesseln(lager, JSON.stringify(story.overlay), zweck(id))
  story.overlay = {}
  // It would come back into the profile by itself with the way out.
  story.album = false
}

export function herausholen(lager: Lager, id: string, story: GespeicherteStory): void {
  umgeschrieben(lager, story, (inhalt) => bytesEntschluesseln(lager, inhalt, zweck(id)))
  story.overlay = auflageVon(lager, id, story)
  delete story.geheim
  story.archivAb = jetzt()
}

export const auflageVon = (lager: Lager, id: string, { geheim, overlay }: NurLesbar<GespeicherteStory>) =>
  (geheim === undefined ? overlay : JSON.parse(entschluesseln(lager, geheim, zweck(id)))) as Auflage

/** A file of a story as its author sees it. */
export async function dateiVon(
  lager: Lager,
  id: string,
  { geheim }: Pick<GespeicherteStory, 'geheim'>,
  name: string,
): Promise<Blob | undefined> {
  if (geheim === undefined) return lager.dateien.oeffnen(name)
  const inhalt = lager.dateien.lesen(name)
  return inhalt && new Blob([new Uint8Array(bytesEntschluesseln(lager, inhalt, zweck(id)))])
}
