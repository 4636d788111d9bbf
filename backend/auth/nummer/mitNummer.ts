import type { Mitglied } from '../../mitglied'
import { mitgliederNach } from '../../mitglieder/nach'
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

export const LANGE_WEG_MS = 180 * 24 * 3600_000

/** A number long unused may have passed to somebody else. */
export const langeWeg = ({ zuletzt }: Pick<Mitglied, 'zuletzt'>): boolean => jetzt() - zuletzt > LANGE_WEG_MS
