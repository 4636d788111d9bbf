import { pfad } from '@/shell/daten/pfad'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'

/** The website draws the tour, and lets the member share where they are. */
export const karteOeffnen = (id: string): Promise<void> =>
  portalOeffnen(pfad`/erlebnis?id=${id}&karte=1`, true)
