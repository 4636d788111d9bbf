import { webseiteOeffnen } from '@/platform/app/webseite'
import { WEBSITE } from '../daten/einstellungen'
import { portalOeffnen } from './portalOeffnen'

const PORTAL = [
  '/promoter#antrag',
  '/promoter#auszahlungsdaten',
  '/promoter#kalender',
  '/promoter',
  '/meeting/app',
  '/promoter#problem',
  '/promoter#problem-archiv',
]

/** Opens a web address that a notice of the service names. */
export async function zielOeffnen(link: string): Promise<void> {
  const weg = link.startsWith(WEBSITE) ? link.slice(WEBSITE.length) : link
  if (PORTAL.includes(weg)) await portalOeffnen(weg)
  else if (link.startsWith('https://')) await webseiteOeffnen(link)
}
