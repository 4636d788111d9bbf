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
  const { belegt } = zustand.verifikation.selfies[id] ?? {}
  // Should the review refuse the new picture, the one before still counts.
  zustand.verifikation.selfies[id] = { verfehlt: 0, seit: jetzt(), ...(belegt && { belegt: { ...belegt } }) }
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

/**
 * Another picture leads the profile than the one that the selfie was compared with: there is to be another selfie, unless
 * the picture is the one that was proven before. Answers whether one had counted, and does so no more.
 */
export function bildGewechselt(zustand: Zustand, dateien: Dateien, wer: Mitglied, vorher?: string): boolean {
  const { selfies } = zustand.verifikation
  const profil = meinProfil(zustand, wer.id)
  const [vorn] = profil.fotos
  const { seit, belegt } = selfies[wer.id] ?? {}
  const galt = selfieVergessen(zustand, dateien, wer)
  const bisher = galt && vorher ? { bild: vorher, seit } : undefined
  if (belegt && belegt.bild === vorn?.datei && vorn.status !== 'rejected') {
    wer.konto.selfie_verifiziert = true
    delete profil.selfie_abgelaufen
    selfies[wer.id] = { verfehlt: 0, seit: belegt.seit, ...(bisher && { belegt: bisher }) }
    return false
  }
  const bleibt = galt ? bisher : belegt
  if (bleibt) selfies[wer.id] = { verfehlt: 0, belegt: { ...bleibt } }
  if (galt) profil.selfie_abgelaufen = true
  return galt
}

/**
 * The picture that leads the profile is refused. The last one that a selfie has proven leads again, where it is still
 * there: else whoever tries a new picture vanishes for all others.
 */
export function bildAbgelehnt(zustand: Zustand, dateien: Dateien, wer: Mitglied): void {
  const { selfies } = zustand.verifikation
  const profil = meinProfil(zustand, wer.id)
  const belegt = { ...selfies[wer.id]?.belegt }
  const altes = profil.fotos.findIndex(({ datei, status }) => datei === belegt.bild && status === 'approved')
  if (altes < 0) return void bildGewechselt(zustand, dateien, wer)
  profil.fotos = [...profil.fotos.slice(altes, altes + 1), ...profil.fotos.toSpliced(altes, 1)]
  selfieVerwerfen(zustand, dateien, wer.id)
  wer.konto.selfie_verifiziert = true
  delete profil.selfie_abgelaufen
  selfies[wer.id] = { verfehlt: 0, seit: belegt.seit }
}

/** What a person has found after looking. */
export function entscheiden(zustand: Zustand, dateien: Dateien, ich: Mitglied, echt: boolean): void {
  const { belegt } = zustand.verifikation.selfies[ich.id] ?? {}
  const bisher = belegt && { ...belegt }
  selfieVerwerfen(zustand, dateien, ich.id)
  if (bisher) zustand.verifikation.selfies[ich.id] = { verfehlt: 0, belegt: bisher }
  if (echt) bestaetigen(zustand, ich)
  mitteilen(zustand, ich.id, { art: 'verifikation', ziel: '/profil?zu=verifikation' }, () =>
    echt
      ? t('push.selfie_ja', 'Dein Selfie ist geprüft: Deine Echtheit ist bestätigt.')
      : t('push.selfie_nein', 'Wir konnten dich auf dem Selfie nicht sicher erkennen. Mach bitte ein neues.'),
  )
}
