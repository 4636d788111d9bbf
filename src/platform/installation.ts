import { getInstallReferrerAsync } from 'expo-application'

/** Whether the app came from a store, which may know of an invitation. */
export const INSTALLIERT: boolean = true

/** What the store's link told about the installation, as a query text. */
export const referrer = (): Promise<string> => getInstallReferrerAsync()

export const INSTALLIERBAR: boolean = false
