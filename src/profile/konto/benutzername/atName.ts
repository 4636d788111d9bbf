/** There is something to save: the "@" and capitals make no other name. */
export const istAnders = (eingabe: string, benutzername: string): boolean => {
  const neu = eingabe.trim()
  return neu !== '' && neu.replace(/^@/, '').toLowerCase() !== benutzername
}

/** "2027-03-05 …" as "05.03.2027". */
export const tagMonatJahr = (zeit: string): string => zeit.slice(0, 10).split('-').reverse().join('.')
