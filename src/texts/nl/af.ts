import type { Uebersetzung } from '../de'

export const af: Uebersetzung['af'] = {
  einfuegen: 'Code plakken',
  kein_passwort: 'Geen wachtwoord nodig — je logt altijd in met een code die we je per e-mail sturen.',
}
