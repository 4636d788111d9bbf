import { API_URL } from './einstellungen'

/** A path out of a record may lack its slash; it must not become part of the host's name. */
export const adresse = (weg: string): string => API_URL + (weg.startsWith('/') ? weg : `/${weg}`)
