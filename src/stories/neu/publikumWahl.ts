import { publikumName } from '@/shell/schreibweise/publikumName'
import type { Publikum, Storygruppen } from '../typen'

const ALLE: readonly Publikum[] = ['meine_raeume', 'freunde', 'matches', 'enge_freunde', 'interessen']
/** Who has an account for chats alone is in no rooms and meets nobody. */
const IM_CHAT: readonly Publikum[] = ['freunde', 'enge_freunde']

interface Womit {
  nurChat: boolean
  /** The topics that the member has ticked. */
  raeume: readonly string[]
  gruppen: Storygruppen['gruppen']
  /** What the way here has chosen. */
  vorgabe?: Publikum
}

export const ersteWahl = (nurChat: boolean): Publikum => (nurChat ? 'freunde' : 'meine_raeume')

/** Whom a story can be for, and what that is called; what the way here has chosen comes first. */
export function publikumWahl({ nurChat, raeume, gruppen, vorgabe }: Womit): [wert: Publikum, name: string][] {
  const alle = [
    ...(nurChat ? IM_CHAT : ALLE),
    ...(nurChat ? [] : raeume.map((raum): Publikum => `raum:${raum}`)),
    ...gruppen.map(({ id }): Publikum => `gruppe:${id}`),
  ]
  const wahl = vorgabe ? [vorgabe, ...alle.filter((wert) => wert !== vorgabe)] : alle
  return wahl.map((wert) => [
    wert,
    publikumName(wert, gruppen.find(({ id }) => wert === `gruppe:${id}`)?.name),
  ])
}
