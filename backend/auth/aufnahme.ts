import { Abweisung } from '../Abweisung'
import { codeInhaber } from '../promoter/codes'
import { t } from '../texte'
import type { Zustand } from '../zustand'

export const nurEingeladene = () =>
  t(
    'abw.nur_eingeladene',
    'VELUN Chat startet bald. Bis dahin kommt herein, wer von Freunden eingeladen ist.',
  )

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
    fuer === 'eingeladene'
      ? nurEingeladene()
      : t('abw.zu', 'Neue Konten gibt es im Moment nur mit einer E-Mail-Adresse.'),
  )
}
