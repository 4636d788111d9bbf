import { t } from '../texte'

export const kmText = (km: number): string => t('tk.km', '{km} km', { km })

/** Languages differ in where the sign stands, and whether with a space. */
export const prozentText = (n: number): string => t('g.prozent', '{n} %', { n })
