import { themenchat } from '../chats/themenchat'
import { anonym } from '../chats/wer'
import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { zuruecknehmen } from './versenden'

/** Takes away what a member was told of somebody: under the bell, on their phones, and where it may be shown again. */
export function personVergessen(zustand: Zustand, an: string, wer: string): void {
  const { push, mitteilungen } = zustand
  for (const tabelle of [push.glocke, mitteilungen]) {
    for (const [id, eine] of Object.entries(nurLesen(tabelle))) {
      const daten = 'daten' in eine ? eine.daten : undefined
      // A call names who calls in its data.
      if (eine.an !== an || ![eine.wer, daten?.von].includes(wer)) continue
      // Taken back just then, it would tell who the alias is.
      if (anonym(themenchat(zustand, an, daten?.raum) ?? {}, wer)) continue
      if (daten && 'raus' in eine) zuruecknehmen(zustand, id, { an, daten })
      delete tabelle[id]
    }
  }
}
