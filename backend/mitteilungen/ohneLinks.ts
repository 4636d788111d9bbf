import { text } from '../lesen'

/** One line without anything that a mail program would make a link of: what members have typed goes out in our name. */
export const ohneLinks = (wert: unknown, hoechstens: number): string =>
  text(wert)
    .normalize('NFKC')
    .slice(0, hoechstens)
    .replace(/[\s\p{C}]+/gu, ' ')
    .replace(/\p{L}+:\/+|www\./giu, '')
    // "18.30" stays, four numbers are an internet address.
    .replace(/\d+(\.\d+){3,}/g, (zahlen) => zahlen.replaceAll('.', ' '))
    .replace(/([.。@])(?=\p{L})/gu, '$1 ')
    .trim()
