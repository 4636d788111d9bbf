import { webseiteOeffnen, webseiteZeigen } from '@/platform/app/webseite'
import { webadresse } from '../daten/adresse'
import { api } from '../daten/api'

/** Opens a page of the website, signed in where that works. */
export async function portalOeffnen(ziel = '/promoter', inApp = false): Promise<void> {
  const oeffnen = inApp ? webseiteZeigen : webseiteOeffnen
  try {
    const { url } = await api<{ url: string }>('/auth/einmal-link', 'POST', { ziel })
    await oeffnen(url)
  } catch {
    await oeffnen(webadresse(ziel))
  }
}
