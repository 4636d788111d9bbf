import { LOCALE } from '../../../src/texts/sprachen'
import { ortstag } from '../../partner/ortszeit'
import { sprache } from '../../texte'

const TAG = { weekday: 'short', day: '2-digit', month: '2-digit' } as const

/** Days and times in the words of whoever reads them. */
export const geschrieben = {
  tag: ortstag,

  /** "Heute", "Morgen", "Fr., 05.03." */
  alsTag(tag: string, spaeter: number): string {
    if (spaeter > 1)
      return new Intl.DateTimeFormat(LOCALE[sprache()], { ...TAG, timeZone: 'UTC' }).format(Date.parse(tag))
    const wort = new Intl.RelativeTimeFormat(LOCALE[sprache()], { numeric: 'auto' }).format(spaeter, 'day')
    return wort.charAt(0).toUpperCase() + wort.slice(1)
  },

  /** "Fr., 05.03., 19:00", by the clocks of that zone. */
  zeit: (wann: number, timeZone: string): string =>
    new Intl.DateTimeFormat(LOCALE[sprache()], {
      ...TAG,
      hour: '2-digit',
      minute: '2-digit',
      timeZone,
    }).format(wann),
}
