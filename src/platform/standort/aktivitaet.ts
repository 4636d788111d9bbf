import { requireOptionalNativeModule } from 'expo'
import { PermissionsAndroid, Platform } from 'react-native'

interface Erkannt {
  art: string
  /** In percent. */
  sicherheit: number
  /** Since 1970, in milliseconds. */
  zeit: number
}

interface Erkennung {
  letzte: () => Erkannt | null
  starten: (alleMs: number) => Promise<void>
  stoppen: () => Promise<void>
}

const SICHER = 50
const ALT_MS = 180_000
const ALLE_MS = 60_000

/** Native code of the app's own; a build without it recognises nothing, and the speed alone has to tell. */
const erkennung = requireOptionalNativeModule<Erkennung>('VelunBewegung')

/** Unknown at first: Google's service goes on waking an app that ended meanwhile. */
let laeuft: boolean | undefined

/** How the phone is on its way right now, such as "zug"; undefined where it isn't sure. */
export function aktivitaet(): string | undefined {
  try {
    const { art, sicherheit = 0, zeit = 0 } = erkennung?.letzte() ?? {}
    return sicherheit >= SICHER && Date.now() - zeit < ALT_MS ? art : undefined
  } catch {
    return undefined
  }
}

/** Begins to recognise it; `fragen` lets the system ask the member. */
export async function aktivitaetStarten(fragen: boolean): Promise<boolean> {
  if (!erkennung || laeuft) return laeuft === true
  try {
    if (!(await darfErkennen(fragen))) return false
    await erkennung.starten(ALLE_MS)
    laeuft = true
  } catch {
    laeuft = false
  }
  return laeuft
}

export async function aktivitaetStoppen(): Promise<void> {
  if (!erkennung || laeuft === false) return
  laeuft = false
  await erkennung.stoppen().catch(() => undefined)
}

/** Android asks for it by itself since its version 10. */
async function darfErkennen(fragen: boolean): Promise<boolean> {
  if (Platform.OS !== 'android' || Platform.Version < 29) return true
  const { ACTIVITY_RECOGNITION } = PermissionsAndroid.PERMISSIONS
  if (await PermissionsAndroid.check(ACTIVITY_RECOGNITION)) return true
  return (
    fragen && (await PermissionsAndroid.request(ACTIVITY_RECOGNITION)) === PermissionsAndroid.RESULTS.GRANTED
  )
}
