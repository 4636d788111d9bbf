import { createAudioPlayer } from 'expo-audio'
import { SCHUETTELN } from './schuetteln'
import type { Dienstworte, Tonweg, Tonwege } from './typen'

let klingelnder = ''
let glocke: ReturnType<typeof createAudioPlayer> | undefined

/** Rings until `klingelnStoppen`. A page that nobody has touched yet stays silent: browsers want it so. */
export function klingeln(anruf: string): void {
  klingelnder = anruf
  glocke ??= createAudioPlayer(require('../../../assets/toene/klingeln.wav'))
  glocke.loop = true
  glocke.play()
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(SCHUETTELN)
}

export function klingelnStoppen(anruf: string): void {
  if (klingelnder !== anruf) return
  klingelnder = ''
  glocke?.pause()
  glocke?.seekTo(0)
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(0)
}

// The system alone decides where a browser's sound comes out, and keeps the page running.
export const audioModus = (_an: boolean, _video?: boolean): void => undefined
export const audioWeg = async (_weg: Tonweg): Promise<Tonwege> => ({ verfuegbar: [] })
export const audioWegeHoeren = (_melden: (wege: Tonwege) => void) => () => undefined
export const naehe = (_an: boolean): void => undefined
export const dienstStarten = async (_: Dienstworte, __: boolean, ___: () => void): Promise<void> => undefined
export const dienstStoppen = async (): Promise<void> => undefined

/** Does something as the page closes, until the answer is called. */
export function beimSchliessen(tun: () => void): () => void {
  window.addEventListener('pagehide', tun)
  return () => window.removeEventListener('pagehide', tun)
}
