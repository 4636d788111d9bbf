import { t } from '@/shell/texte'
import type { Kontakt } from '../typen'

export function medienText({ anzahl, links }: NonNullable<Kontakt['medien']>): string {
  const teile = [
    anzahl > 0 &&
      (anzahl === 1 ? t('ko.medien_1', '1 Medium') : t('ko.medien_n', '{n} Medien', { n: anzahl })),
    links > 0 && (links === 1 ? t('ko.links_1', '1 Link') : t('ko.links_n', '{n} Links', { n: links })),
  ].filter(Boolean)
  return teile.join(' · ') || t('ko.keine_medien', 'Noch keine')
}

/** "05-17" as "17.05." */
export const geburtstagText = (geburtstag: string): string => `${geburtstag.split('-').reverse().join('.')}.`

/** A number as it can be dialled, however it is written. */
export const waehlbar = (nummer: string): string => `tel:${nummer.replace(/[^+\d]/g, '')}`
