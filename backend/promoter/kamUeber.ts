import type { Mitglied } from '../mitglied'
import { mitgliederNach } from '../mitglieder/nach'
import type { Zustand } from '../zustand'

/** Whether one of the two has brought the other: then they may write to each other at once. */
export const kamUeberEinander = (einer: Mitglied, anderer: Mitglied): boolean =>
  kamUeber(einer, anderer) || kamUeber(anderer, einer)

/** Whom a member has brought, in whichever way. */
export const eingeladeneVon = mitgliederNach(({ einlader }) => einlader?.mitglied)

/** With whom that holds for a member. */
export const ueberEinanderGekommen = (zustand: Zustand, ich: Mitglied): Mitglied[] =>
  [zustand.mitglieder[ich.einlader?.mitglied ?? ''] ?? [], eingeladeneVon(zustand, ich.id)]
    .flat()
    .filter((wer) => kamUeberEinander(ich, wer))

/** An inviter whom the person only picked from a search has not given them anything. */
const kamUeber = ({ einlader }: Mitglied, { id }: Mitglied): boolean =>
  einlader?.mitglied === id && einlader.art === 'f' && einlader.kanal !== 'suche'
