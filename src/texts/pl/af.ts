import type { Uebersetzung } from '../de'

export const af: Uebersetzung['af'] = {
  einfuegen: 'Wklej kod',
  kein_passwort: 'Hasło nie jest potrzebne — zawsze logujesz się kodem, który wysyłamy e-mailem.',
}
