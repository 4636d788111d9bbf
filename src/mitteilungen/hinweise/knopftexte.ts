import { t } from '@/shell/texte'
import type { ServerHinweis } from '../typen'

export const istVertrag = ({ annahme = '' }: ServerHinweis): boolean => annahme.startsWith('promoter')

/** What stands on the button that does what the notice is about. */
export function hauptknopf({ annahme, knopf, neuheit, zeige, ziel }: ServerHinweis): string {
  if (annahme) return knopf ?? t('hw.akzeptieren', 'Akzeptieren')
  if (neuheit && !zeige?.app?.ziel) return t('hw.ok', 'Verstanden')
  return knopf ?? (ziel ? t('hw.ausprobieren', 'Ausprobieren') : t('hw.ok', 'Verstanden'))
}

/** What the member confirms with the tick. */
export function haken({ annahme }: ServerHinweis): string {
  if (annahme && /^promoter_(selbst|team):/.test(annahme))
    return t('hw.vertrag_selbst_haken', 'Ich habe den Promoter-Vertrag gelesen.')
  return annahme
    ? t('hw.akzeptieren_text', 'Ich habe die neue Fassung gelesen und akzeptiere sie.')
    : t('hw.gelesen', 'Ich habe das gelesen.')
}
