import { type Mitglied, NEUES_KONTO } from '../mitglied'
import { jetzt } from '../uhr'
import { DEMO } from './demo'

const KONTO: Mitglied['konto'] = {
  ...NEUES_KONTO,
  einfache_ansicht: false,
  geburt_offen: false,
  telefon_bestaetigt: true,
  konto_gesichert: true,
  loeschen_ohne_passwort: false,
  is_test: true,
}

/** The demo members as a new back end knows them. */
export const demoMitglieder = (): Record<string, Mitglied> =>
  Object.fromEntries(DEMO.map((person, i) => [person.id, mitglied(person, i)]))

function mitglied(
  { id, name, geschlecht, geburtsdatum, tageWeg = 0, konto, teamrolle }: (typeof DEMO)[number],
  i: number,
): Mitglied {
  return {
    id,
    konto: { ...KONTO, display_name: name, email: `${id}@velun.example`, ...konto },
    nummer: konto?.telefon_bestaetigt === false ? '' : demoNummer(i),
    nummer_seit: jetzt() - 30 * 24 * 3600_000,
    geschlecht,
    geburtsdatum,
    zuletzt: jetzt() - tageWeg * 24 * 3600_000,
    funktionen: {},
    benutzername: id,
    findbar: true,
    teamrolle,
  }
}

/** +41 79 111 11 01 for the first, upward in order. */
export const demoNummer = (i: number): string => `+417911111${String(i + 1).padStart(2, '0')}`
