import {
  authenticateAsync,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
} from 'expo-local-authentication'

/** Whether the device could know one; no browser does. */
export const FINGERABDRUCK_MOEGLICH = true

/** Whether the phone knows a finger or a face. */
export const fingerabdruckDa = async (): Promise<boolean> =>
  (await hasHardwareAsync()) && (await isEnrolledAsync())

/** Asks for the finger or the face, and for nothing in their place. */
export const fingerabdruckPruefen = async (text: string, abbrechen: string): Promise<boolean> =>
  (await authenticateAsync({ promptMessage: text, cancelLabel: abbrechen, disableDeviceFallback: true }))
    .success

/** Whether something unlocks the phone; undefined where the device knows no lock at all. */
export const sperreDa = async (): Promise<boolean | undefined> =>
  (await getEnrolledLevelAsync()) !== SecurityLevel.NONE

/** Asks for what unlocks the phone; one without a lock proves nothing. */
export const sperrePruefen = async (text: string, abbrechen: string): Promise<boolean> =>
  (await sperreDa()) === true &&
  (await authenticateAsync({ promptMessage: text, cancelLabel: abbrechen })).success
