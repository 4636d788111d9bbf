/** A chat that is a request still open: only once accepted it has an id of its own. */
export const istAnfrage = (id: string): boolean => id.startsWith('anf_')
