import { Vibration } from 'react-native'

/** A short push back, of the kind that fits what has happened. */
export const spueren = (was: 'wahl' | 'wurf' | 'erfolg'): void => Vibration.vibrate(MUSTER[was])

const MUSTER = { wahl: 8, wurf: 18, erfolg: [0, 20, 70, 30] }
