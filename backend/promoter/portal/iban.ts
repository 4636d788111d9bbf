/** An account number without its spaces; empty where its check digits are wrong (ISO 13616). */
export function ibanLesen(eingabe: string): string {
  const iban = eingabe.replace(/\s/g, '').toUpperCase()
  if (!/^[A-Z]{2}\d{2}[A-Z0-9]{11,30}$/.test(iban)) return ''
  // Letters count as two digits, from 10 for A.
  const ziffern = (iban.slice(4) + iban.slice(0, 4)).replace(/[A-Z]/g, (buchstabe) =>
    String(buchstabe.charCodeAt(0) - 55),
  )
  return BigInt(ziffern) % 97n === 1n ? iban : ''
}

/** Who looks over a shoulder learns no account. */
export const verdeckt = (iban: string): string => `${iban.slice(0, 4)} •••• ${iban.slice(-4)}`
