import type { Gespraechsstand, PimoStatus } from '../typen'

/** A talk has begun that the member may go on with. */
export const laeuftNoch = ({ einwilligung, gespraech }: PimoStatus): boolean =>
  einwilligung && gespraech?.fertig === false

/** Whether the talk holds this answer. The reply to an earlier one may have been lost, and that one counts. */
export const angekommen = ({ messages }: Gespraechsstand, text: string): boolean =>
  messages.findLast(({ rolle }) => rolle === 'du')?.text === text

/** One text after another, where there are two. */
export const dazu = (text: string, mehr: string): string => [text, mehr].filter(Boolean).join(' ')
