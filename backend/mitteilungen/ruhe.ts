import { stundeUm } from '../tage'

const [VON, BIS] = [22, 7]

export const RUHEZEIT = `${VON}:00–${BIS}:00`

/** These can't wait for the morning: somebody calls or will in a moment, or is signing in. */
const SOFORT = ['anruf', 'anrufplan.erinnerung', 'anrufplan.abgesagt', 'anmeldung', 'erlebnis.angekommen']

/** Whether the night keeps a notification of this kind back. */
export function ruht(art: string, zeit?: number): boolean {
  const stunde = stundeUm(zeit)
  return (stunde >= VON || stunde < BIS) && !SOFORT.includes(art)
}
