import type { Href } from 'expo-router'
import type { EinrichtungStand } from '../typen'

const ZIELE: Readonly<Record<string, Href>> = {
  geburt: '/geburtsdatum',
  foto: { pathname: '/(tabs)/profil', params: { zu: 'foto' } },
  selfie: { pathname: '/(tabs)/profil', params: { zu: 'verifikation' } },
  standort: { pathname: '/(tabs)/profil', params: { zu: 'standort' } },
  suche: '/einrichten',
}

/** The tabs send back who only recommends the app: they do the same on the website. */
const SEITEN: Readonly<Record<string, string>> = {
  foto: '/start',
  selfie: '/start',
  antrag: '/promoter#antrag',
  auszahlung: '/promoter#auszahlungsdaten',
}

/** Where a step of the set-up is done; some have no screen of their own. */
export const schrittZiel = (schritt: string): Href | undefined => ZIELE[schritt]

export const schrittSeite = (schritt: string): string | undefined => SEITEN[schritt]

/** The step that was due when the member last looked, if it is done by now. */
export function geschafftAus(
  gemerkt: string | undefined,
  { schritte, jetzt }: EinrichtungStand,
): EinrichtungStand['schritte'][number] | undefined {
  if (gemerkt === jetzt) return undefined
  return schritte.find(({ schritt, erledigt }) => schritt === gemerkt && erledigt)
}

/** Of the steps, in whole percent; a bar always shows that it is one. */
export function fortschritt({ fertig, nr, von }: EinrichtungStand): number {
  return Math.max(4, Math.round((100 * (fertig ? von : nr - 1)) / von))
}
