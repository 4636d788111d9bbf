import type { ExpoConfig } from 'expo/config'
import marke from './src/shell/marke.json'

// Phones need the back end's address; a browser finds it from the page's own.
const apiUrl = process.env.API_URL ?? ''

/** What the app shows of the website. All other pages stay in the browser: members read the terms there. */
const SEITEN = [
  '/p/.*',
  '/f/.*',
  '/register',
  '/partner/.*/karte',
  '/checkin/.*',
  '/raum',
  '/raum/einladung/.*',
  '/erlebnis',
  '/videos',
  '/gruppenanruf',
  '/passwort-neu',
]

/** These links of the website open the app, where the build knows the website. */
const links = (host: string) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: [host, `www.${host}`].flatMap((einer) =>
    SEITEN.map((pathPattern) => ({ scheme: 'https', host: einer, pathPattern })),
  ),
})

/** Packages bring these permissions along, and no screen needs them. */
const UNNOETIG = [
  'ACCESS_NOTIFICATION_POLICY',
  'READ_MEDIA_AUDIO',
  'READ_MEDIA_IMAGES',
  'READ_MEDIA_VIDEO',
  'READ_MEDIA_VISUAL_USER_SELECTED',
  'SCHEDULE_EXACT_ALARM',
  'WRITE_CONTACTS',
]

/** Would let the app draw over others: calls do without. */
const NIE = ['SYSTEM_ALERT_WINDOW']

const config: ExpoConfig = {
  name: 'VELUN',
  slug: 'velun',
  scheme: 'velun',
  version: '1.0.0',
  icon: './assets/icon.png',
  userInterfaceStyle: 'automatic',
  backgroundColor: marke.nacht,
  android: {
    package: 'ch.velun.app',
    // A store takes each number once, and only ever a higher one.
    versionCode: Number(process.env.BAUNUMMER ?? 1),
    // Google's file with the keys of its notification service.
    ...(process.env.GOOGLE_DIENSTE && { googleServicesFile: process.env.GOOGLE_DIENSTE }),
    // Drafts and notes of members stay out of their phone's cloud.
    allowBackup: false,
    blockedPermissions: [...UNNOETIG, ...NIE].map((name) => `android.permission.${name}`),
    // A call is heard in a headset without a wire too.
    permissions: ['android.permission.BLUETOOTH_CONNECT'],
    adaptiveIcon: { foregroundImage: './assets/icon-vorne.png', backgroundColor: marke.nacht },
    intentFilters: apiUrl.startsWith('https:') ? [links(new URL(apiUrl).host.replace(/^www\./, ''))] : [],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  plugins: [
    ['expo-router', { asyncRoutes: { web: true, default: false }, sitemap: false }],
    '@maplibre/maplibre-react-native',
    'expo-secure-store',
    'expo-screen-orientation',
    'expo-image-picker',
    ['expo-notifications', { color: marke.korall, icon: './assets/icon-hinweis.png' }],
    [
      'expo-splash-screen',
      { backgroundColor: marke.nacht, image: './assets/icon-vorne.png', imageWidth: 240 },
    ],
    [
      'expo-share-intent',
      {
        androidIntentFilters: ['text/plain', 'image/*', 'video/*'],
        androidMultiIntentFilters: ['image/*', 'video/*'],
        disableIOS: true,
      },
    ],
    [
      'expo-contacts',
      { contactsPermission: 'VELUN vergleicht deine Kontakte, wenn du deine Freunde hier suchst.' },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'VELUN braucht deinen Standort, wenn du einen Ort sendest oder für eine Weile zeigst, wo du bist.',
        isAndroidForegroundServiceEnabled: true,
      },
    ],
    [
      'expo-audio',
      {
        microphonePermission: 'VELUN nimmt auf, was du sagst, solange du eine Aufnahme laufen lässt.',
        enableBackgroundPlayback: false,
      },
    ],
    '@config-plugins/react-native-webrtc',
    // A call goes on behind other apps.
    ['react-native-notify-kit', { android: { foregroundService: { types: ['microphone', 'camera'] } } }],
    [
      'expo-local-authentication',
      { faceIDPermission: 'VELUN meldet dich mit deinem Gesicht an, wenn du das einschaltest.' },
    ],
    './scripts/handy/plugin.js',
  ],
  experiments: {
    typedRoutes: true,
    reactCompiler: true,
    // Each route loads what it needs by itself; else the first script would hold whatever two routes share.
    chunking: { mode: 'granular' },
  },
  extra: {
    apiUrl,
    // The push service's name for this app; a build without it gets no notifications while it is closed.
    pushProjekt: process.env.PUSH_PROJEKT,
    appSchluessel: process.env.APP_SCHLUESSEL ?? 'entwicklung',
    vertrieb: process.env.VERTRIEB ?? 'apk',
    // The app's page in Google's store, once it is there: invitations lead by it from a browser into the app.
    playStore: process.env.PLAY_STORE,
    supportEmail: process.env.SUPPORT_EMAIL,
    googleSkript: process.env.GOOGLE_SKRIPT,
    // The service's WhatsApp account, to which people send the message that confirms their number.
    whatsappNummer: process.env.WHATSAPP_NUMMER ?? '+41 79 111 00 00',
  },
}

export default config
