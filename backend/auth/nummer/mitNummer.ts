import type { Mitglied } from '../../mitglied'
import { mitgliederNach } from '../../mitglieder/nach'
import { inSprache } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { mitEmail } from '../adresse'

const nachNummer = mitgliederNach(({ nummer }) => nummer || undefined)

/** The member to whom a number in E.164 form belongs. */
export const mitNummer = (zustand: Zustand, nummer: string): Mitglied | undefined =>
  nachNummer(zustand, nummer)[0]

/** Whose a number or an address is. */
export const inhaberVon = (zustand: Zustand, ziel: string): Mitglied | undefined =>
  ziel.includes('@') ? mitEmail(zustand, ziel.toLowerCase()) : mitNummer(zustand, ziel)

/**
 * What reaches the owner of a number or an address is in their language: a stranger may have asked for it in one in which
 * they can't read that they should give it to nobody.
 */
export function fuerInhaber<T>(zustand: Zustand, ziel: string, worte: () => T): T {
  const inhaber = inhaberVon(zustand, ziel)
  return inhaber ? inSprache(inhaber.konto.language, worte) : worte()
}

export const LANGE_WEG_MS = 180 * 24 * 3600_000

/** A number long unused may have passed to somebody else. */
export const langeWeg = ({ zuletzt }: Pick<Mitglied, 'zuletzt'>): boolean => jetzt() - zuletzt > LANGE_WEG_MS
