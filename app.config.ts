import type { ExpoConfig } from 'expo/config'

// Phones need the back end's address; a browser finds it from the page's own.
const apiUrl = process.env.API_URL ?? ''

/** The website's links open the app, where the build knows the website. */
const links = (host: string) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [{ scheme: 'https', host }],
})

const config: ExpoConfig = {
  name: 'VELUN',
  slug: 'velun',
  scheme: 'velun',
  version: '1.0.0',
  icon: './assets/icon.png',
  userInterfaceStyle: 'automatic',
  backgroundColor: '#160a1c',
  android: {
    package: 'ch.velun.app',
    adaptiveIcon: { foregroundImage: './assets/icon-vorne.png', backgroundColor: '#160a1c' },
    intentFilters: apiUrl.startsWith('https:') ? [links(new URL(apiUrl).host)] : [],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  plugins: [
    ['expo-router', { asyncRoutes: { web: true, default: false } }],
    'expo-secure-store',
    'expo-screen-orientation',
    ['expo-image-picker', { microphonePermission: false }],
  ],
  experiments: { typedRoutes: true },
  extra: {
    apiUrl,
    appSchluessel: process.env.APP_SCHLUESSEL ?? 'entwicklung',
    vertrieb: process.env.VERTRIEB ?? 'apk',
    // The service's WhatsApp account, to which people send the message that confirms their number.
    whatsappNummer: process.env.WHATSAPP_NUMMER ?? '+41 79 111 00 00',
  },
}

export default config
