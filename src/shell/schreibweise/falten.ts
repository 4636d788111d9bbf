/** No letter bears so many signs. To put thousands of them in order takes a second. */
const ZU_VIELE = /(\p{M}{8})\p{M}+/gu

/** The text as searches and sorting compare it: without accents and in lower case. */
export const falten = (text: string): string =>
  text
    .replace(ZU_VIELE, '$1')
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
