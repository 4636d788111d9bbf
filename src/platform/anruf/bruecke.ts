import { NativeEventEmitter, NativeModules } from 'react-native'
import InCallManager from 'react-native-incall-manager'
import notifee, {
  AndroidCategory,
  AndroidForegroundServiceType,
  AndroidImportance,
  type Event,
  EventType,
} from 'react-native-notify-kit'
import { beiSicht, sichtbar } from '../sichtbar'
import { SCHUETTELN } from './schuetteln'
import type { Dienstworte, Tonweg, Tonwege } from './typen'

const DIENST = 'anruf_laeuft'
const AUFLEGEN = 'auflegen'

/** Longer than any call rings. */
const KLINGELN_S = 60

const GERAETE: Record<Tonweg, string> = {
  hoerer: 'EARPIECE',
  lautsprecher: 'SPEAKER_PHONE',
  bluetooth: 'BLUETOOTH',
  kopfhoerer: 'WIRED_HEADSET',
}

interface Geraetestand {
  /** A list in JSON. */
  availableAudioDeviceList: string
  selectedAudioDevice: string
}

function gelesen({ availableAudioDeviceList, selectedAudioDevice }: Geraetestand): Tonwege {
  const da: string[] = JSON.parse(availableAudioDeviceList || '[]')
  const wege = Object.keys(GERAETE) as Tonweg[]
  return {
    verfuegbar: wege.filter((weg) => da.includes(GERAETE[weg])),
    aktiv: wege.find((weg) => GERAETE[weg] === selectedAudioDevice),
  }
}

let klingelnder = ''

/** Rings and shakes as the phone is set, until `klingelnStoppen`. */
export function klingeln(anruf: string): void {
  klingelnder = anruf
  // A phone's pattern begins with a pause.
  InCallManager.startRingtone('_DEFAULT_', [0, ...SCHUETTELN], '', KLINGELN_S)
}

export function klingelnStoppen(anruf: string): void {
  if (klingelnder !== anruf) return
  klingelnder = ''
  InCallManager.stopRingtone()
}

/** Puts the phone's sound into the state of a call, and back. */
export function audioModus(an: boolean, video = false): void {
  if (an) InCallManager.start({ media: video ? 'video' : 'audio' })
  else InCallManager.stop()
}

/** Answers with what the phone has made of it. */
export const audioWeg = async (weg: Tonweg): Promise<Tonwege> =>
  gelesen(await InCallManager.chooseAudioRoute(GERAETE[weg]))

/** Hears of headsets that come and go, until the answer is called. */
export function audioWegeHoeren(melden: (wege: Tonwege) => void): () => void {
  const hoerer = new NativeEventEmitter(NativeModules.InCallManager).addListener(
    'onAudioDeviceChanged',
    (stand) => melden(gelesen(stand as Geraetestand)),
  )
  return () => hoerer.remove()
}

/** Whether the screen goes dark at the ear. */
export function naehe(an: boolean): void {
  if (an) InCallManager.startProximitySensor()
  else InCallManager.stopProximitySensor()
}

let dienstFertig: (() => void) | undefined
let hoerer: (() => void) | undefined

/**
 * Keeps the call alive behind other apps, with a notification from which it can be ended. A second call changes what
 * it says, and whether the camera goes on behind them.
 */
export async function dienstStarten(
  worte: Dienstworte,
  kamera: boolean,
  auflegen: () => void,
): Promise<void> {
  const hoeren = ({ type, detail }: Event) => {
    if (type === EventType.ACTION_PRESS && detail.pressAction?.id === AUFLEGEN) auflegen()
  }
  hoerer?.()
  const meiner = notifee.onForegroundEvent(hoeren)
  hoerer = meiner
  notifee.onBackgroundEvent(async (was) => hoeren(was))
  // Without a task that runs as long as the call, Android stops the timers of an app out of sight, and the polls with them.
  notifee.registerForegroundService(
    () =>
      new Promise((fertig) => {
        // It begins half a second late: by then a short call is over.
        if (hoerer) dienstFertig = fertig
        else fertig()
      }),
  )
  const { FOREGROUND_SERVICE_TYPE_MICROPHONE: ton, FOREGROUND_SERVICE_TYPE_CAMERA: bild } =
    AndroidForegroundServiceType
  await notifee.createChannel({ id: DIENST, name: worte.kanal, importance: AndroidImportance.LOW })
  await vorAugen()
  // Hung up meanwhile: it would stand there for good.
  if (hoerer !== meiner) return
  await notifee.displayNotification({
    id: DIENST,
    title: worte.titel,
    body: worte.text,
    android: {
      channelId: DIENST,
      smallIcon: 'notification_icon',
      category: AndroidCategory.CALL,
      asForegroundService: true,
      foregroundServiceTypes: kamera ? [ton, bild] : [ton],
      ongoing: true,
      pressAction: { id: 'default' },
      actions: [{ title: worte.auflegen, pressAction: { id: AUFLEGEN } }],
    },
  })
}

/** Android ends an app that asks for microphone or camera from behind others. */
const vorAugen = (): Promise<void> =>
  new Promise((fertig) => {
    if (sichtbar()) return fertig()
    const ende = beiSicht((da) => {
      if (!da) return
      ende()
      fertig()
    })
  })

export async function dienstStoppen(): Promise<void> {
  dienstFertig?.()
  hoerer?.()
  dienstFertig = undefined
  hoerer = undefined
  await notifee.stopForegroundService()
}

/** An app has no last moment of which it hears: the back end notices. */
export const beimSchliessen = (_tun: () => void) => () => undefined
