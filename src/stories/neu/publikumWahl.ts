import { publikumName } from '@/shell/schreibweise/publikumName'
import { t } from '@/shell/texte'
import type { Me } from '@/shell/typen'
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

/** Which strangers don't see a story that is for them too. */
export function ohneWen(
  publikum: Publikum,
  anonym: readonly Publikum[],
  sichtbarkeit?: Me['sichtbarkeit'],
): string {
  if (!/^(meine_raeume$|interessen$|raum:)/.test(publikum)) return ''
  if (sichtbarkeit === 'verborgen') {
    return t('story.ohne_pause', 'Du machst Pause: Nur wer mit dir befreundet ist oder chattet, sieht sie.')
  }
  return [
    sichtbarkeit === 'anonym' &&
      t('story.ohne_herz', 'Du bist «Anonym»: Fremde sehen sie nur, wenn sie ein ♥ von dir haben.'),
    publikum === 'meine_raeume' &&
      anonym.some((eines) => eines.startsWith('raum:')) &&
      t('story.ohne_anonym', 'Räume, in denen du anonym bist, sehen sie nicht.'),
  ]
    .filter(Boolean)
    .join(' ')
}
