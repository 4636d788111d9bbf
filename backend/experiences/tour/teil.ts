import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { live, vergessen } from './live'
import { tourseite } from './seite'
import type { Standort } from './typen'

const tabellen = {
  standorte: tabelle<Standort>(
    { erlebnis: '', wer: '', um: 0 },
    { wessen: { wer: 'intern' }, fluechtig: true },
  ),
}

/** Tours, and who is on the way. */
export const tour: Teil<typeof tabellen> = { tabellen, routen: [live, tourseite], faellig: vergessen }
