import { Camera } from 'expo-camera'

/** Whether there is a camera that the app can show. */
export const KAMERA_DA: boolean = true

const erlaubt = ({ granted }: { granted: boolean }) => granted

/** Asks the member, once. None of these fails. */
export const kameraErlauben = (): Promise<boolean> =>
  Camera.requestCameraPermissionsAsync().then(erlaubt, () => false)

/** What they have said already, as in the phone's settings. */
export const kameraErlaubt = (): Promise<boolean> =>
  Camera.getCameraPermissionsAsync().then(erlaubt, () => false)

export const mikrofonErlaubt = (): Promise<boolean> =>
  Camera.getMicrophonePermissionsAsync().then(erlaubt, () => false)

export const mikrofonErlauben = (): Promise<boolean> =>
  Camera.requestMicrophonePermissionsAsync().then(erlaubt, () => false)
