import { type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio'
import { useSyncExternalStore } from 'react'
import type { Quelle } from '@/platform/medien/geschuetzt'
import { spielbar } from '@/platform/ton/spielbar'
import { wachHalten } from '@/platform/ton/wachHalten'
import { hoererkreis } from '../daten/hoererkreis'
import { t } from '../texte'
import { tonPruefen } from './tonFrei'

const TAKT_MS = 250
/** Players stop a little before the end that they have announced. */
const REST_S = 0.05

/** What the app plays, and how far it is. */
interface Klang {
  wer: string
  spielt: boolean
  /** Seconds. */
  stelle: number
  /** 0 while unknown. */
  dauer: number
  zuEnde: boolean
  /** The player can't go on with it. */
  kaputt?: boolean
}

let spieler: AudioPlayer | undefined
let klang: Klang | undefined
/** Rises with each sound that is asked for: one that loads slowly must not begin over a later one. */
let wunsch = 0
const { hoeren, melden } = hoererkreis()

function setzen(neu: Klang | undefined) {
  klang = neu
  wachHalten('spieler', neu?.spielt === true)
  melden()
}

function hinhoeren({ playing, isBuffering, currentTime, duration, didJustFinish, error }: AudioStatus) {
  if (!klang) return
  const kaputt = Boolean(error)
  // At its very beginning a player says that it doesn't play yet.
  const steht = didJustFinish || kaputt || (!playing && !isBuffering && currentTime > 0)
  setzen({
    ...klang,
    kaputt,
    spielt: playing || (klang.spielt && !steht),
    stelle: currentTime,
    dauer: duration,
    zuEnde: didJustFinish || (duration > 0 && currentTime >= duration - REST_S),
  })
}

/**
 * Plays the sound that `wer` names, from where it was stopped; the app has one voice, and whatever else played falls
 * silent. `holen` finds it the first time. Resolves when it is over or was silenced, by whomever.
 */
export async function spielen(wer: string, holen: () => Promise<Quelle>, tempo = 1): Promise<void> {
  tonPruefen()
  if (klang?.wer !== wer || klang.kaputt) {
    anhalten()
    const dieser = ++wunsch
    const quelle = await spielbar(await holen())
    await setAudioModeAsync({ playsInSilentMode: true, allowsRecording: false, interruptionMode: 'doNotMix' })
    if (dieser !== wunsch) return
    laden(quelle)
    klang = { wer, spielt: true, stelle: 0, dauer: 0, zuEnde: false }
  }
  if (klang.zuEnde) await spieler?.seekTo(0)
  spieler?.setPlaybackRate(tempo, 'high')
  spieler?.play()
  setzen({ ...klang, spielt: true, zuEnde: false })
  await verklungen(wer)
}

function laden(quelle: Quelle) {
  if (!spieler) {
    spieler = createAudioPlayer(null, { updateInterval: TAKT_MS })
    spieler.addListener('playbackStatusUpdate', hinhoeren)
  }
  spieler.replace(quelle)
}

const verklungen = (wer: string): Promise<void> =>
  new Promise((fertig, scheitern) => {
    const ende = hoeren(() => {
      if (klang?.wer === wer && klang.spielt) return
      ende()
      if (klang?.wer !== wer || !klang.kaputt) return fertig()
      scheitern(new Error(t('gc.ton_kaputt', 'Das lässt sich gerade nicht abspielen.')))
    })
  })

/** Silences the app, or only the sound that `wer` names. */
export function anhalten(wer = klang?.wer): void {
  if (klang && klang.wer !== wer) return
  wunsch++
  spieler?.pause()
  if (klang?.spielt) setzen({ ...klang, spielt: false })
}

export const tempoSetzen = (tempo: number): void => spieler?.setPlaybackRate(tempo, 'high')

/** Undefined while the app plays something else, or nothing. */
export const useKlang = (wer: string): Klang | undefined =>
  useSyncExternalStore(hoeren, () => (klang?.wer === wer ? klang : undefined))

/** Plays something new once through; resolves when it is over or had to give way. */
export function vorlesen(wer: string, quelle: Quelle): Promise<void> {
  anhalten()
  klang = undefined
  return spielen(wer, async () => quelle)
}
