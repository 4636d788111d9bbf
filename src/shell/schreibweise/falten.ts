import { ohneAkzenttuerme } from './akzente'

/** The text as searches and sorting compare it: without accents and in lower case. */
export const falten = (text: string): string =>
  ohneAkzenttuerme(text)
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
