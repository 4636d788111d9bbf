import { execFileSync } from 'node:child_process'
import { cpSync, globSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

/** The project that an Android build begins with, made beside ours and without the internet. */
const ort = mkdtempSync(join(tmpdir(), 'velun-handy-'))
const gelesen = (weg: string) => readFileSync(join(ort, 'android', weg), 'utf8')

beforeAll(() => {
  for (const eines of [
    'app.config.ts',
    'assets',
    'node_modules',
    'react-native.config.js',
    'scripts',
    'src',
  ]) {
    symlinkSync(resolve(eines), join(ort, eines), 'junction')
  }
  cpSync('package.json', join(ort, 'package.json'))
  const vorlage = resolve('node_modules/expo/template.tgz')
  execFileSync(
    process.execPath,
    [
      resolve('node_modules/expo/bin/cli'),
      'prebuild',
      '--platform=android',
      '--no-install',
      `--template=${vorlage}`,
    ],
    {
      cwd: ort,
      stdio: 'pipe',
      env: {
        ...process.env,
        NODE_ENV: 'production',
        CI: '1',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        API_URL: 'https://velun.example',
        BAUNUMMER: '7',
      },
    },
  )
}, 180_000)
afterAll(() => rmSync(ort, { recursive: true, force: true }))

/** The values of an attribute in the tags of this name; the build merges the packages' manifests with ours. */
const werte = (manifest: string, tag: string, wert: string) => [
  ...manifest.matchAll(new RegExp(`<${tag}\\s[^>]*?android:${wert}="([^"]+)"[^>]*>`, 'g')),
]

test('the app asks for these permissions and no others, whatever its packages bring along', () => {
  const eigenes = gelesen('app/src/main/AndroidManifest.xml')
  const fremde = globSync('{modules/*,node_modules/{*,@*/*}}/android/src/main/AndroidManifest.xml').map(
    (eines) => readFileSync(eines, 'utf8'),
  )
  const alle = [eigenes, ...fremde].flatMap((eines) => werte(eines, 'uses-permission', 'name'))
  const verboten = alle.flatMap(([tag, name]) => (tag.includes('tools:node="remove"') ? name : []))
  const gefragt = new Set(alle.map(([, name = '']) => name).filter((name) => !verboten.includes(name)))
  expect([...gefragt].map((name) => name.replace('android.permission.', '')).sort()).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'ACTIVITY_RECOGNITION',
    'BLUETOOTH',
    'BLUETOOTH_CONNECT',
    'CAMERA',
    'DETECT_SCREEN_CAPTURE',
    'FOREGROUND_SERVICE',
    'FOREGROUND_SERVICE_CAMERA',
    'FOREGROUND_SERVICE_LOCATION',
    'FOREGROUND_SERVICE_MICROPHONE',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'POST_NOTIFICATIONS',
    'READ_CONTACTS',
    'READ_EXTERNAL_STORAGE',
    'RECEIVE_BOOT_COMPLETED',
    'RECORD_AUDIO',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
    'VIBRATE',
    'WAKE_LOCK',
    'WRITE_EXTERNAL_STORAGE',
    'com.google.android.gms.permission.ACTIVITY_RECOGNITION',
  ])
})

test('a call may go on behind other apps, with microphone and camera', () => {
  const dienste = werte(gelesen('app/src/main/AndroidManifest.xml'), 'service', 'foregroundServiceType')
  expect(dienste.map(([tag, art]) => [tag.includes('notifee.core.ForegroundService'), art])).toEqual([
    [true, 'microphone|camera'],
  ])
})

test('other apps open it with the website’s links, and share texts, photos and videos into it', () => {
  const manifest = gelesen('app/src/main/AndroidManifest.xml')
  expect(manifest).toMatch(
    /autoVerify="true"[\s\S]*android:host="velun\.example" android:pathPattern="\/f\/\.\*"/,
  )
  const arten = werte(manifest, 'data', 'mimeType').map(([, art]) => art)
  expect([...new Set(arten)]).toEqual(['text/plain', 'image/*', 'video/*'])
})

test('started again by Android it forgets what first opened it, before any package reads that', () => {
  const [vorher = '', nachher] = gelesen('app/src/main/java/ch/velun/app/MainActivity.kt').split(
    'super.onCreate(null)',
  )
  expect(vorher).toContain('if (savedInstanceState != null) intent = ')
  // What is tapped or shared before React Native runs lies ready for it.
  expect(nachher).toMatch(
    /fun onNewIntent\([\s\S]*setIntent\(intent\)[\s\S]*isPending = true[\s\S]*super\.onNewIntent\(intent\)/,
  )
})

test('a call rings on a phone for 45 seconds, and its engine is not made before', () => {
  const ton = readFileSync(join(ort, 'android/app/src/main/res/raw/klingeln.wav'))
  expect((ton.length - 44) / ton.readUInt32LE(28)).toBe(45)
  expect(ton.readUInt32LE(40)).toBe(ton.length - 44)
  const gebunden = execFileSync(
    process.execPath,
    [
      resolve('node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js'),
      'react-native-config',
      '--platform=android',
      '--json',
    ],
    { cwd: ort, encoding: 'utf8' },
  )
  expect(JSON.parse(gebunden).dependencies['react-native-webrtc'].platforms.android.packageInstance).toBe(
    'new Anrufpaket()',
  )
  expect(gelesen('app/src/main/java/ch/velun/app/Anrufpaket.kt')).toContain('class Anrufpaket')
})

test('a store knows a newer build by its number', () => {
  expect(gelesen('app/build.gradle')).toMatch(/versionCode 7\b/)
})
