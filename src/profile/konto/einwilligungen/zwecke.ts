import { t } from '@/shell/texte'
import type { Einwilligung } from '@/texts/kennungen/einwilligungen'
import type { Einwilligungen } from '../../typen'

/** What a member agrees to, in the order of the card, each with its name. */
const ZWECKE = (): [Einwilligung, string][] => [
  ['agb_datenschutz', t('konto.z_agb', 'AGB & Datenschutz')],
  ['sensibel', t('konto.z_sensibel', 'Sensible Profilfelder')],
  ['biometrie', t('konto.z_biometrie', 'Selfie-Verifikation (Biometrie)')],
  ['standort', t('konto.z_standort', 'Standort')],
  ['ki', t('app.z_ki', 'KI-Verarbeitung (PIMO)')],
  ['marketing', t('konto.z_marketing', 'Marketing-Mails')],
  ['kontakte', t('konto.z_kontakte', 'Kontakt-Abgleich (App)')],
  ['gesundheit', t('konto.z_gesundheit', 'Gesundheitsangaben (Raum Gesundheit)')],
  ['geschuetzt_bilder', t('konto.z_geschuetzt_bilder', 'KI-Bildprüfung im geschützten Bereich')],
]

/** These are given where they are needed, and can only be taken back here. */
const NUR_ERTEILT: readonly Einwilligung[] = ['kontakte', 'gesundheit', 'geschuetzt_bilder']

export const gezeigteZwecke = (stand: Einwilligungen) =>
  ZWECKE().filter(([zweck]) => stand[zweck] || !NUR_ERTEILT.includes(zweck))
