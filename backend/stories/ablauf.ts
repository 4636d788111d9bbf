import { TAG } from '../bremsen'
import { nurLesen } from '../lager/beobachten'
import type { Dateien } from '../lager/lager'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { laeuft } from './sichtbar'
import type { GespeicherteStory } from './typen'

/** So long a story that is over stays with its author. */
const ARCHIV_MS = 365 * TAG
/** So late a phone may come back from where there was no net. */
const VERSAND_MS = 30 * TAG
const MINUTE_MS = 60_000

export const archivBis = ({ at, archivAb = at }: Pick<GespeicherteStory, 'at' | 'archivAb'>): number =>
  archivAb + ARCHIV_MS

export function ablaufen({ stories }: Zustand, dateien: Dateien): void {
  if (Math.abs(jetzt() - stories.durchgesehen) < MINUTE_MS) return
  stories.durchgesehen = jetzt()
  for (const [id, { at }] of Object.entries(nurLesen(stories.geloeschte))) {
    if (jetzt() > at + VERSAND_MS) delete stories.geloeschte[id]
  }
  for (const [id, story] of Object.entries(nurLesen(stories.stories))) {
    const vorbei =
      story.stand === 'rejected'
        ? !laeuft(story)
        : !story.album && story.geheim === undefined && jetzt() > archivBis(story)
    if (!vorbei) continue
    for (const name of Object.values(story.dateien)) if (name) dateien.loeschen(name)
    delete stories.stories[id]
  }
}
