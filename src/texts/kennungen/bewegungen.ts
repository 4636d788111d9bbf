/** How a friend on the map is moving. */
export const BEWEGUNGEN = ['steht', 'zu_fuss', 'velo', 'auto', 'zug', 'flugzeug', 'fahrzeug'] as const
