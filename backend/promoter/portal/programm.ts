import { html } from 'hono/html'
import { LOCALE } from '../../../src/texts/sprachen'
import { tagUm, uhrUm } from '../../tage'
import { sprache } from '../../texte'
import { type Programmpunkt, termine } from '../kalender/termine'

export const meetings = () => termine().filter(({ gruppe }) => gruppe === 'webinare')

export const liste = (alle: readonly Programmpunkt[]) =>
  html`<ul>
    ${alle.map(
      ({ wann, titel, ort }) =>
        html`<li>
          ${'von' in wann ? datum(wann.von) : `${datum(tagUm(wann.start))} ${uhrUm(wann.start)}`}: ${titel}${ort ? `, ${ort}` : ''}
        </li>`,
    )}
  </ul>`

/** "Di., 5. Januar" */
export const datum = (tag: string): string =>
  new Date(tag).toLocaleDateString(LOCALE[sprache()], {
    timeZone: 'UTC',
    weekday: 'short',
    day: 'numeric',
    month: 'long',
  })
