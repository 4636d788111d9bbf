import { t } from '../../texte'
import { ApiFehler } from '../ApiFehler'
import { adresse } from '../adresse'
import { API_URL } from '../einstellungen'
import { leitung } from '../leitung'
import { abrufen } from './abrufen'

export interface Antwort {
  status: number
  text: string
  kopf: (name: string) => string | null
}

export const keineVerbindung = (grund = '') =>
  new ApiFehler(
    0,
    t('app.keine_verbindung', 'Keine Verbindung zu {host} — Internet prüfen{grund}', {
      host: API_URL.split('/')[2] ?? '',
      grund,
    }),
  )

/** `kommt` hears what has arrived of a good reply, each time that it is more. */
export async function senden(
  weg: string,
  anfrage: RequestInit,
  kommt?: (bisher: string) => void,
): Promise<Antwort> {
  try {
    const [antwort, text] = await abrufen(adresse(weg), anfrage, kommt)
    return { status: antwort.status, text, kopf: (name) => antwort.headers.get(name) }
  } catch (fehler) {
    // Whoever lets go of a call says nothing of the line.
    if (!anfrage.signal?.aborted) leitung.steht(false)
    throw keineVerbindung(` (${(fehler as Error).message || t('ui.netzwerk', 'Netzwerk')})`)
  }
}
