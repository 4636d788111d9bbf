import { adresse } from './adresse'
import { APP_SCHLUESSEL } from './einstellungen'

interface BildQuelle {
  uri: string
  headers: Record<string, string>
}

let fuer = ''
const quellen = new Map<string, BildQuelle>()

/**
 * Source of a picture that the back end serves to signed-in members alone. It stays the same object for the
 * same picture, as a browser loads the picture again for every new one.
 */
export function bildQuelle(weg: string, token: string): BildQuelle {
  if (fuer !== token) quellen.clear()
  fuer = token
  const quelle = quellen.get(weg) ?? {
    uri: adresse(weg),
    headers: { Authorization: `Bearer ${token}`, 'X-Velun-App': APP_SCHLUESSEL },
  }
  quellen.set(weg, quelle)
  return quelle
}
