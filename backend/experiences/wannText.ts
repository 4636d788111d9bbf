import { LOCALE } from '../../src/texts/sprachen'
import { sprache } from '../texte'

/** A time for people outside the app, by the clocks of Switzerland. */
export const wannText = (zeit: number): string =>
  new Intl.DateTimeFormat(LOCALE[sprache()], {
    timeZone: 'Europe/Zurich',
    dateStyle: 'full',
    timeStyle: 'short',
  }).format(zeit)
