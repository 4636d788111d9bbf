import type { VerifikationStand } from '../../src/profile/typen'
import { t } from '../texte'
import { type Anfrage, modul } from '../umgebung'
import { meins } from './meinProfil'
import { verifiziert } from './verifiziert'

/** Whether a selfie has proven that the member is who the profile picture shows. */
export const verifikation = modul()

verifikation.get('/me/verifikation', (c) => {
  const { konto } = c.get('ich')
  const gewechselt = meins(c).selfie_abgelaufen && !konto.selfie_verifiziert
  return c.json<VerifikationStand>({
    verifiziert: verifiziert(c.get('zustand'), c.get('ich')),
    ...(gewechselt && {
      wechsel_text: t('abw.selfie_neu', 'Neues Profilbild: Mach bitte die Selfie-Verifikation noch einmal.'),
    }),
  })
})

export function profilbildGewechselt(c: Anfrage): void {
  const { konto } = c.get('ich')
  if (!konto.selfie_verifiziert) return
  konto.selfie_verifiziert = false
  meins(c).selfie_abgelaufen = true
}
