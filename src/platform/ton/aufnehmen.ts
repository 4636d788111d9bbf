import {
  type AudioRecorder,
  RecordingPresets,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio'
import type { Datei } from '../datei/dateiTeil'
import { tondatei } from './tondatei'
import { wachHalten } from './wachHalten'

export const AUFNAHMEART = { ...RecordingPresets.HIGH_QUALITY, isMeteringEnabled: true }

const TAKT_MS = 100
/** No sound at all, in decibels below the loudest that the device can tell. */
const STILLE = -160

export interface Gesagtes {
  /** Missing when the device has kept nothing. */
  datei?: Datei
  sekunden: number
  /** The loudest moment, in decibels: 0 at most. */
  spitze: number
}

export interface Aufnahme {
  /** False without the permission, or when it was ended before it began. */
  beginn: Promise<boolean>
  /** At any time, and as often as anybody likes; undefined when it never began. */
  beenden: () => Promise<Gesagtes | undefined>
}

let laufende: Aufnahme | undefined

/** There is one microphone: whoever begins ends the recording before. */
export function aufnehmen(rekorder: AudioRecorder, melden: (sekunden: number) => void): Aufnahme {
  const vorige = laufende?.beenden().catch(() => undefined)
  let spitze = STILLE
  let uhr: ReturnType<typeof setInterval> | undefined
  let ende: Promise<Gesagtes | undefined> | undefined

  const stand = () => {
    const { durationMillis, metering } = rekorder.getStatus()
    spitze = Math.max(spitze, metering ?? STILLE)
    return durationMillis / 1000
  }

  async function beginnen(): Promise<boolean> {
    await vorige
    if (ende || !(await requestRecordingPermissionsAsync()).granted || ende) return false
    await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true, interruptionMode: 'doNotMix' })
    await rekorder.prepareToRecordAsync()
    // Also when it was ended meanwhile: a browser lets go of the microphone only at the end of a recording.
    rekorder.record()
    wachHalten('aufnahme', true)
    uhr = setInterval(() => melden(stand()), TAKT_MS)
    return true
  }

  async function aufhoeren(): Promise<Gesagtes | undefined> {
    if (!(await beginn.catch(() => false))) return undefined
    clearInterval(uhr)
    wachHalten('aufnahme', false)
    const sekunden = stand()
    await rekorder.stop()
    return { sekunden, spitze, datei: rekorder.uri ? await tondatei(rekorder.uri) : undefined }
  }

  const beginn = beginnen()
  const aufnahme: Aufnahme = {
    beginn,
    beenden() {
      ende ??= aufhoeren()
      return ende
    },
  }
  laufende = aufnahme
  return aufnahme
}
