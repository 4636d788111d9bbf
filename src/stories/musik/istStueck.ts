/** What a track can be called. */
export const istStueck = (id: string): boolean => /^[a-z0-9-]{3,60}$/.test(id)
