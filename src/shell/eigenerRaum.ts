const VOR = 'k_'

/** The id among all rooms of one that a member has opened, or of a group of friends; a topic's room is called as it is. */
export const eigenerRaum = (nummer: string): string => VOR + nummer

/** The number of such a room; undefined for a topic's. */
export const raumnummer = (raum: string): string | undefined =>
  raum.startsWith(VOR) ? raum.slice(VOR.length) : undefined
