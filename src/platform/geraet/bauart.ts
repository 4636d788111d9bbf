import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import { Platform } from 'react-native'

/** What runs here, for whoever looks into a failure. */
export const bauart = () => ({
  plattform: Platform.OS,
  os_version: String(Platform.Version),
  app_version: nativeApplicationVersion ?? '',
  build: nativeBuildVersion ?? '',
})
