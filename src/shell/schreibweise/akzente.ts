/**
 * The text without the signs that no letter bears. To put thousands of them in order, or above one another, takes
 * seconds.
 */
export const ohneAkzenttuerme = (text: string): string => text.replace(/(\p{M}{8})\p{M}+/gu, '$1')
