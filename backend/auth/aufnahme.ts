import { Abweisung } from '../Abweisung'
import { codeInhaber } from '../promoter/codes'
import type { Zustand } from '../zustand'

export const NUR_EINGELADENE =
  'VELUN Chat startet bald. Bis dahin kommt herein, wer von Freunden eingeladen ist.'

/** Whether a new person may join by phone; a friend's code opens the door before it is open to all. */
export function darfBeitreten(zustand: Zustand, freundeCode: unknown): boolean {
  const { fuer } = zustand.anmeldung
  return fuer === 'alle' || (fuer === 'eingeladene' && codeInhaber(zustand, 'f', freundeCode) !== undefined)
}

export function aufnahmePruefen(zustand: Zustand, freundeCode: unknown): void {
  if (darfBeitreten(zustand, freundeCode)) return
  const { fuer } = zustand.anmeldung
  throw new Abweisung(
    403,
    fuer === 'eingeladene' ? NUR_EINGELADENE : 'VELUN nimmt gerade keine neuen Mitglieder auf.',
  )
}
