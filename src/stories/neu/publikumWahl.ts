import type { Themenraeume } from '@/rooms/typen'
import { publikumName } from '@/shell/schreibweise/publikumName'
import { t } from '@/shell/texte'
import type { Me } from '@/shell/typen'
import type { Publikum, Storygruppen } from '../typen'

const ALLE: readonly Publikum[] = ['meine_raeume', 'freunde', 'matches', 'enge_freunde', 'interessen']
/** Who has an account for chats alone is in no rooms and meets nobody. */
const IM_CHAT: readonly Publikum[] = ['freunde', 'enge_freunde']

type Themen = Readonly<Record<string, Pick<Themenraeume['raeume'][string], 'aktiv'>>>

/** The topics that the member has ticked. */
const aktive = (raeume: Themen = {}): string[] =>
  Object.entries(raeume).flatMap(([raum, { aktiv }]) => (aktiv ? raum : []))

interface Womit {
  nurChat: boolean
  raeume?: Themen
  gruppen?: Storygruppen['gruppen']
  /** What the way here has chosen. */
  vorgabe?: Publikum
}

/** Through which topics others see a story for "all my rooms"; undefined while that is not known. */
export const raeumeFuerAlle = (
  themen: Pick<Themenraeume, 'raeume' | 'oeffentlich'> | undefined,
  anonym: readonly Publikum[],
): string[] | undefined =>
  themen &&
  aktive(themen.raeume).filter(
    (raum) => themen.oeffentlich?.includes(raum) && !anonym.includes(`raum:${raum}`),
  )

/** Whoever is in no room would show it to nobody. */
export const ersteWahl = (nurChat: boolean, inRaeumen?: readonly string[]): Publikum =>
  nurChat || inRaeumen?.length === 0 ? 'freunde' : 'meine_raeume'

/** Whom a story can be for, and what that is called; what the way here has chosen comes first. */
export function publikumWahl({
  nurChat,
  raeume,
  gruppen = [],
  vorgabe,
}: Womit): [wert: Publikum, name: string][] {
  const alle = [
    ...(nurChat ? IM_CHAT : ALLE),
    ...(nurChat ? [] : aktive(raeume).map((raum): Publikum => `raum:${raum}`)),
    ...gruppen.map(({ id }): Publikum => `gruppe:${id}`),
  ]
  const wahl = vorgabe ? [vorgabe, ...alle.filter((wert) => wert !== vorgabe)] : alle
  return wahl.map((wert) => [
    wert,
    publikumName(wert, gruppen.find(({ id }) => wert === `gruppe:${id}`)?.name),
  ])
}

interface Lage {
  anonym: readonly Publikum[]
  /** As `raeumeFuerAlle` has them. */
  inRaeumen?: readonly string[]
  sichtbarkeit?: Me['sichtbarkeit']
}

/** Which strangers don't see a story that is for them too. */
export function ohneWen(publikum: Publikum, { anonym, inRaeumen, sichtbarkeit }: Lage): string {
  if (publikum === 'meine_raeume' && inRaeumen?.length === 0) {
    return t('story.ohne_raum', 'Du bist mit deinem Namen in keinem offenen Raum: So sieht sie niemand.')
  }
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
