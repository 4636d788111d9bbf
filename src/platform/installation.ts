import { getInstallReferrerAsync } from 'expo-application'

/** What the store's link told about the installation, as a query text. */
export const referrer = (): Promise<string> => getInstallReferrerAsync()
