/** There is something to save: the "@" and capitals make no other name. */
export const istAnders = (eingabe: string, benutzername: string): boolean => {
  const neu = eingabe.trim()
  return neu !== '' && neu.replace(/^@/, '').toLowerCase() !== benutzername
}
