import { Platform } from 'react-native'

/** What finds faces needs Android 8. */
const AB_ANDROID = 26

let moeglich: boolean | undefined

/** Whether this phone finds faces in its live picture. A build may lack what it takes. */
export function linsenMoeglich(): boolean {
  moeglich ??= Number(Platform.Version) >= AB_ANDROID && laedt()
  return moeglich
}

function laedt(): boolean {
  try {
    require('react-native-vision-camera')
    require('react-native-vision-camera-face-detector')
    return true
  } catch {
    return false
  }
}
