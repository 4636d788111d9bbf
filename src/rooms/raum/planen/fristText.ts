import { t } from '@/shell/texte'

/** Until when one votes. */
export const fristText = (stunden: number): string => {
  if (stunden === 24) return t('anl.h24', 'in 24 Stunden')
  if (stunden === 48) return t('anl.h48', 'in 2 Tagen')
  return stunden === 72 ? t('anl.h72', 'in 3 Tagen') : t('anl.h168', 'in einer Woche')
}
