import { type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio'
import { useSyncExternalStore } from 'react'
import type { Quelle } from '@/platform/medien/geschuetzt'
import { spielbar } from '@/platform/ton/spielbar'
import { hoererkreis } from '../daten/hoererkreis'

const TAKT_MS = 250
/** Players stop a little before the end that they have announced. */
const REST_S = 0.05

/** What the app plays, and how far it is. */
export interface Klang {
  wer: string
  spielt: boolean
  /** Seconds. */
  stelle: number
  /** 0 while unknown. */
  dauer: number
  zuEnde: boolean
}

let spieler: AudioPlayer | undefined
let klang: Klang | undefined
/** Rises with each sound that is asked for: one that loads slowly must not begin over a later one. */
let wunsch = 0
const { hoeren, melden } = hoererkreis()

function setzen(neu: Klang | undefined) {
  klang = neu
  melden()
}

function hinhoeren({ playing, isBuffering, currentTime, duration, didJustFinish, error }: AudioStatus) {
  if (!klang) return
  // At its very beginning a player says that it doesn't play yet.
  const steht = didJustFinish || Boolean(error) || (!playing && !isBuffering && currentTime > 0)
  setzen({
    ...klang,
    spielt: playing || (klang.spielt && !steht),
    stelle: currentTime,
    dauer: duration,
    zuEnde: didJustFinish || (duration > 0 && currentTime >= duration - REST_S),
  })
}

/**
 * Plays the sound that `wer` names, from where it was stopped; the app has one voice, and whatever else played falls
 * silent. `holen` finds it the first time.
 */
export async function spielen(wer: string, holen: () => Promise<Quelle>, tempo = 1): Promise<void> {
  wunsch++
  const dieser = wunsch
  if (klang?.wer !== wer) {
    anhalten()
    const quelle = await spielbar(await holen())
    if (dieser !== wunsch) return
    await setAudioModeAsync({ playsInSilentMode: true, allowsRecording: false, interruptionMode: 'doNotMix' })
    if (dieser !== wunsch) return
    if (!spieler) {
      spieler = createAudioPlayer(null, { updateInterval: TAKT_MS })
      spieler.addListener('playbackStatusUpdate', hinhoeren)
    }
    spieler.replace(quelle)
    klang = { wer, spielt: true, stelle: 0, dauer: 0, zuEnde: false }
  }
  if (!klang || !spieler) return
  if (klang.zuEnde) await spieler.seekTo(0)
  spieler.setPlaybackRate(tempo, 'high')
  spieler.play()
  setzen({ ...klang, spielt: true, zuEnde: false })
}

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

/** Plays it once through; resolves when it is over, was silenced or had to give way to another sound. */
export async function vorlesen(wer: string, quelle: Quelle): Promise<void> {
  anhalten()
  klang = undefined
  await spielen(wer, async () => quelle)
  await new Promise<void>((fertig) => {
    const nachsehen = () => {
      if (klang?.wer === wer && klang.spielt) return
      ende()
      fertig()
    }
    const ende = hoeren(nachsehen)
    nachsehen()
  })
}
