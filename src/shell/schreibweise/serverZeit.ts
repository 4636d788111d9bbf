/** A moment as the back end writes it: "YYYY-MM-DD HH:MM:SS" in UTC. */
export const serverZeit = (ms: number): string => new Date(ms).toISOString().slice(0, 19).replace('T', ' ')
