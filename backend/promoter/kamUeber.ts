import type { Mitglied } from '../mitglied'

/** Whether one of the two has brought the other: then they may write to each other at once. */
export const kamUeberEinander = (einer: Mitglied, anderer: Mitglied): boolean =>
  kamUeber(einer, anderer) || kamUeber(anderer, einer)

/** An inviter whom the person only picked from a search has not given them anything. */
const kamUeber = ({ einlader }: Mitglied, { id }: Mitglied): boolean =>
  einlader?.mitglied === id && einlader.art === 'f' && einlader.kanal !== 'suche'
