import type { Dateien } from '../../lager/lager'
import type { Mitglied } from '../../mitglied'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { meinProfil } from '../meinProfil'
import type { Selfiestand } from './typen'

/** A member's selfies, made on first use. */
export function selfiestand({ verifikation }: Zustand, wer: string): Selfiestand {
  verifikation.selfies[wer] ??= { verfehlt: 0 }
  return verifikation.selfies[wer]
}

/** A selfie shows whom the photos show. */
export function bestaetigen(zustand: Zustand, { id, konto }: Mitglied): void {
  konto.selfie_verifiziert = true
  delete meinProfil(zustand, id).selfie_abgelaufen
  zustand.verifikation.selfies[id] = { verfehlt: 0, seit: jetzt() }
}

/** Nobody looks at a selfie any more. */
export function selfieVerwerfen(zustand: Zustand, dateien: Dateien, wer: string): void {
  const { selfie } = zustand.verifikation.selfies[wer] ?? {}
  if (selfie) dateien.loeschen(selfie)
  delete zustand.verifikation.selfies[wer]
}

/** Ends what a selfie has proven; answers whether one had. */
export function selfieVergessen(zustand: Zustand, dateien: Dateien, { id, konto }: Mitglied): boolean {
  const galt = konto.selfie_verifiziert
  selfieVerwerfen(zustand, dateien, id)
  konto.selfie_verifiziert = false
  return galt
}

/** The same, as it was compared with a picture that no longer leads the profile: there is to be another one. */
export function bildGewechselt(zustand: Zustand, dateien: Dateien, wer: Mitglied): boolean {
  const galt = selfieVergessen(zustand, dateien, wer)
  if (galt) meinProfil(zustand, wer.id).selfie_abgelaufen = true
  return galt
}

/** What a person has found after looking. */
export function entscheiden(zustand: Zustand, dateien: Dateien, ich: Mitglied, echt: boolean): void {
  selfieVerwerfen(zustand, dateien, ich.id)
  if (echt) bestaetigen(zustand, ich)
  mitteilen(zustand, ich.id, { art: 'verifikation', ziel: '/profil' }, () =>
    echt
      ? t('push.selfie_ja', 'Dein Selfie ist geprüft: Deine Echtheit ist bestätigt.')
      : t('push.selfie_nein', 'Wir konnten dich auf dem Selfie nicht sicher erkennen. Mach bitte ein neues.'),
  )
}
