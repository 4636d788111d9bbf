import { API_URL, WEBSITE } from './einstellungen'

/** A path out of a record may lack its slash; it must not become part of the host's name. */
const unter = (basis: string, weg: string) => basis + (weg.startsWith('/') ? weg : `/${weg}`)

/** What the back end answers under this path. */
export const adresse = (weg: string): string => unter(API_URL, weg)

/** The website's page of this path, for the browser to open. */
export const webadresse = (weg: string): string => unter(WEBSITE, weg)
