import { randomBytes, randomInt } from 'node:crypto'
import { eintrag } from '../../../src/shell/eintrag'
import { TAG } from '../../bremsen'
import { hash, neueId } from '../../kennung'
import { text } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { Geraetanfrage } from './typen'

export const GUELTIG_S = 300
const VERSUCHE = 5

/**
 * A device asks to be let in; answers its secret. `vorige` is that of its last request: a question still shown elsewhere
 * then means this one. All who wait for the same member have one code, which only that member's devices show: whichever
 * it is typed into is the one that is meant.
 */
export function stellen(
  zustand: Zustand,
  mitglied: Mitglied | undefined,
  angaben: Pick<Geraetanfrage, 'ziel' | 'geraet'>,
  vorige: unknown,
): string {
  const { anfragen } = zustand.geraete
  const wer = mitglied?.id ?? ''
  const bisher = eigene(zustand, vorige)
  const frueher = bisher?.mitglied === wer && bisher.stand !== 'angemeldet' ? bisher : undefined
  const { code } = (mitglied && offene(zustand, mitglied)[0]) ?? frueher ?? {}
  if (frueher) delete anfragen[hash(text(vorige))]
  const geheim = randomBytes(24).toString('base64url')
  anfragen[hash(geheim)] = {
    ...angaben,
    ids: [neueId(), ...(frueher?.ids ?? [])],
    mitglied: wer,
    code: code ?? String(randomInt(1_000_000)).padStart(6, '0'),
    versuche: VERSUCHE,
    stand: 'offen',
    bis: jetzt() + GUELTIG_S * 1000,
  }
  return geheim
}

/** Of the last minutes, whatever has become of them, and those refused today. */
const letzte = ({ geraete }: Zustand, { id }: Mitglied): Geraetanfrage[] =>
  Object.values(geraete.anfragen).filter(({ mitglied, bis }) => mitglied === id && jetzt() < bis)

export const offene = (zustand: Zustand, mitglied: Mitglied): Geraetanfrage[] =>
  letzte(zustand, mitglied).filter(({ stand }) => stand === 'offen')

/** Another device has asked too, and both may bear the same name: a yes could be meant for either. */
export const mehrdeutig = (zustand: Zustand, mitglied: Mitglied): boolean =>
  letzte(zustand, mitglied).filter(({ stand }) => stand !== 'angemeldet').length > 1

/** Whoever asks again and again, until a tired member says yes, needs the code for the rest of the day. */
export function ablehnen(anfrage: Geraetanfrage): void {
  anfrage.stand = 'abgelehnt'
  anfrage.bis = jetzt() + TAG
}

/** By the id that a member's device was told. */
export const benannte = (zustand: Zustand, mitglied: Mitglied, id: string): Geraetanfrage | undefined =>
  letzte(zustand, mitglied).find(({ ids }) => ids.includes(id))

/** By the secret of the device that asks. */
export function eigene({ geraete }: Zustand, geheim: unknown): Geraetanfrage | undefined {
  const gefunden = eintrag(geraete.anfragen, hash(text(geheim)))
  return gefunden && jetzt() < gefunden.bis ? gefunden : undefined
}
