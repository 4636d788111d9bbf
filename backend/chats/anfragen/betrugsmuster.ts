/** What fraudsters ask for first: money, codes, or to go on where nobody looks on. */
const MUSTER = [
  /\b(geld|überweis\w*|iban|western union|paypal|twint)\b/i,
  /\b(bitcoin|krypto\w*|crypto|trading|rendite|investier\w*)\b/i,
  /\b(gutschein\w*|geschenkkarte\w*|gift ?card\w*)\b/i,
  /\b(whatsapp|telegram)\b|https?:\/\//i,
]

export const betrugsmuster = (text = ''): boolean => MUSTER.some((eines) => eines.test(text))
