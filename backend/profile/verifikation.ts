import type { VerifikationStand } from '../../src/profile/typen'
import { type Anfrage, angemeldet, modul } from '../umgebung'
import { meinProfil } from './meinProfil'

/** Whether a selfie has proven that the member is who the profile picture shows. */
export const verifikation = modul()

verifikation.get('/me/verifikation', angemeldet, (c) => {
  const { konto, id } = c.get('ich')
  const gewechselt = meinProfil(c.get('zustand'), id).selfie_abgelaufen && !konto.selfie_verifiziert
  return c.json<VerifikationStand>({
    verifiziert: konto.selfie_verifiziert,
    ...(gewechselt && { wechsel_text: 'Neues Profilbild: Mach bitte die Selfie-Verifikation noch einmal.' }),
  })
})

export function profilbildGewechselt(c: Anfrage): void {
  const { konto, id } = c.get('ich')
  if (!konto.selfie_verifiziert) return
  konto.selfie_verifiziert = false
  meinProfil(c.get('zustand'), id).selfie_abgelaufen = true
}
