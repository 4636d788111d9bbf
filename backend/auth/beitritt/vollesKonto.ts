import { ABSICHTEN, type Absicht, GESCHLECHTER } from '../../../src/auth/beitritt/typen'
import { NACHNAME_MAX } from '../../../src/auth/grenzen'
import { Abweisung } from '../../Abweisung'
import { text, wahr } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { personennameLesen } from '../../mitglieder/name'
import { beantragen } from '../../promoter/rolle/stand'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { geburtsdatumLesen } from '../konto/geburtsdatum'
import { mitgliedAnlegen } from './mitgliedAnlegen'
import { type Person, personLesen } from './person'

/** What a full account asks besides. */
export interface Vollperson extends Person {
  nachname: string
  absicht: Absicht
  /** Empty for who recommends the app alone. */
  geschlecht: string
  /** Empty where it is asked later. */
  geburtsdatum: string
  vertrag: boolean
}

type Angaben = Parameters<typeof personLesen>[0] &
  Partial<Record<'nachname' | 'absicht' | 'geschlecht' | 'birth_date' | 'promoter_vertrag_ok', unknown>>

export function vollpersonLesen(angaben: Angaben): Vollperson {
  const person = personLesen(angaben)
  const nachname = personennameLesen(
    angaben.nachname,
    t('reg.nachname_f', 'Bitte deinen Nachnamen eingeben.'),
    NACHNAME_MAX,
  )
  const absicht = ABSICHTEN.find((eine) => eine === angaben.absicht)
  const geschlecht = text(angaben.geschlecht)
  const bekannt = GESCHLECHTER.some((eines) => eines === geschlecht)
  if (!absicht || (absicht !== 'promoter' && !bekannt)) {
    throw new Abweisung(400, t('abw.angaben', 'Diese Angaben können wir so nicht lesen.'))
  }
  return {
    ...person,
    nachname,
    absicht,
    geschlecht: bekannt ? geschlecht : '',
    geburtsdatum: angaben.birth_date === undefined ? '' : geburtsdatumLesen(angaben.birth_date),
    vertrag: wahr(angaben.promoter_vertrag_ok),
  }
}

/** The full account of a new person, with the address that they have proved, if any. */
export function vollesKonto(
  zustand: Zustand,
  person: Vollperson,
  email: string | null,
  nummer_neu?: string,
): Mitglied {
  const { nachname, absicht, geschlecht, geburtsdatum, vertrag } = person
  const mitglied = mitgliedAnlegen(zustand, person, {
    nachname,
    geschlecht,
    geburtsdatum,
    // Only noted: nobody signs in by it, or is found, before a code has proved it.
    ...(nummer_neu && { nummer_neu }),
    konto: {
      email,
      geburt_offen: !geburtsdatum,
      nur_promoter: absicht === 'promoter',
    },
  })
  // Who only recommends the app has the application as a step of its own.
  if (absicht === 'promoter') zustand.promoterrollen[mitglied.id] = { stand: 'gewollt', seit: jetzt() }
  else zustand.promoter.einstiege[mitglied.id] = { schritte: {}, wahl: absicht }
  if (absicht === 'beides') beantragen(zustand, mitglied.id, vertrag)
  return mitglied
}
