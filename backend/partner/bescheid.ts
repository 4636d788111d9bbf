import { senden } from '../auth/ausgang'
import { mitteilen } from '../mitteilungen/mitteilen'
import { inSprache } from '../texte'
import type { Zustand } from '../zustand'
import type { Anfrage, Buchung } from './typen'

/** The guest hears of it in the app and by mail. */
export function demGast(
  zustand: Zustand,
  { von, betrieb }: Pick<Anfrage | Buchung, 'von' | 'betrieb'>,
  worte: (name: string) => string,
): void {
  const { name = '' } = zustand.partner.betriebe[betrieb] ?? {}
  const ziel = `/partner/${betrieb}/karte`
  mitteilen(zustand, von, { art: 'buchung.antwort', ziel }, () => worte(name))
  const { email, language } = zustand.mitglieder[von]?.konto ?? {}
  if (email) senden(zustand, { an: email, kanal: 'email', text: inSprache(language, () => worte(name)) })
}

/** The business gets a mail, which names nobody: who it is stands in its portal. */
export function demBetrieb(zustand: Zustand, betrieb: string, worte: () => string): void {
  const an = zustand.partner.betriebe[betrieb]?.email
  if (an) senden(zustand, { an, kanal: 'email', text: inSprache('de', worte) })
}
