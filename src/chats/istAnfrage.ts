/**
 * A chat that is a request still open, or the message that travels with it: nothing can be done with either until
 * it is accepted, and has an id of its own.
 */
export const istAnfrage = (id: string | number): id is `anf_${string}` => String(id).startsWith('anf_')
