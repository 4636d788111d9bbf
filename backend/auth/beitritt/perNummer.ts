import { Abweisung } from '../../Abweisung'
import { wahr } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { aufnahmePruefen } from '../aufnahme'
import { nummerFreimachen } from '../nummer/nummerGeben'
import { mitgliedAnlegen } from './mitgliedAnlegen'
import { personLesen } from './person'

type Angaben = Parameters<typeof personLesen>[0] & { findbar?: unknown }

/** The account of a new person who has proved this number; it is for chatting until they complete it. */
export function perNummer(zustand: Zustand, nummer: string, angaben: Angaben, fremd?: string): Mitglied {
  aufnahmePruefen(zustand, angaben.freunde_code)
  const person = personLesen(angaben)
  if (!nummerFreimachen(zustand, { nummer, fremd })) {
    throw new Abweisung(
      409,
      t('abw.nummer_vergeben', 'Diese Nummer gehört schon zu einem Konto. Bitte melde dich damit an.'),
    )
  }
  return mitgliedAnlegen(zustand, person, {
    nummer,
    nummer_seit: jetzt(),
    findbar: wahr(angaben.findbar),
    konto: { nur_chat: true, telefon_bestaetigt: true },
  })
}
