import { FAMILIEN } from '@/platform/zeichen/familien'
import { SCHRIFT } from './masse'

/** How a text status is written in its font. */
export function statusschrift(schrift: keyof typeof SCHRIFT = 'klar') {
  const familie = SCHRIFT[schrift]
  return { fontFamily: familie && FAMILIEN[familie], fontWeight: schrift === 'fett' ? '900' : '700' } as const
}
