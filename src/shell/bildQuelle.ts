import { adresse } from './adresse'
import { APP_SCHLUESSEL } from './einstellungen'

/** Source of a picture that the back end serves to signed-in members alone. */
export const bildQuelle = (weg: string, token: string) => ({
  uri: adresse(weg),
  headers: { Authorization: `Bearer ${token}`, 'X-Velun-App': APP_SCHLUESSEL },
})
