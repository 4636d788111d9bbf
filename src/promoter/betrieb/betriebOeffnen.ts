import { webseiteZeigen } from '@/platform/app/webseite'
import { api } from '@/shell/daten/api'

/** Opens the portal of the member's business, signed in. */
export async function betriebOeffnen(): Promise<void> {
  const { url } = await api<{ url: string }>('/me/partner-verbindung/einmal-link', 'POST')
  await webseiteZeigen(url)
}
