/** White words on whatever the camera sees. */
export const SCHATTEN = { textShadowColor: '#000', textShadowRadius: 6, textAlign: 'center' } as const
