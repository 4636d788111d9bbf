/** Without what differs between two ways of writing the same. */
export const gleich = (text: string): string =>
  text
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[^\p{L}\p{M}\p{N}]+/gu, ' ')
    .trim()

/** As the beginning of a sentence. */
export const gross = (text: string): string => text.charAt(0).toLocaleUpperCase() + text.slice(1)
