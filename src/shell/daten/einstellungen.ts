import Constants from 'expo-constants'
import { backendFinden, websiteFinden } from '@/platform/seite'
import { vertriebBestimmen } from './vertrieb'

const extra = (Constants.expoConfig?.extra ?? {}) as Record<string, string | undefined>

/** Address of the back end, without a trailing slash. */
export const API_URL = extra.apiUrl || backendFinden()

/** The same of the service's website, whose links lead into the app. */
export const WEBSITE = extra.apiUrl || websiteFinden()

export const APP_SCHLUESSEL = extra.appSchluessel ?? ''

export const VERTRIEB = vertriebBestimmen('android', extra.vertrieb ?? 'apk')

/** The service's own WhatsApp account. */
export const WHATSAPP_NUMMER = extra.whatsappNummer ?? ''

/** Google's script for browsers. In development our own back end stands in for Google. */
export const GOOGLE_SKRIPT = extra.googleSkript || `${WEBSITE}/dev/google/skript`

/** The app's page in Google's store; empty before it is there. */
export const PLAY_STORE = extra.playStore ?? ''

/** Where members write for help. */
export const SUPPORT_EMAIL = extra.supportEmail || 'support@velun.example'

/** This app's own, as the build names it. */
export const EIGENE_VERSION = Constants.expoConfig?.version ?? '0.0.0'

export const IM_STORE = VERTRIEB !== 'apk'
