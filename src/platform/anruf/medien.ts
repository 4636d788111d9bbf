import { type Permission, PermissionsAndroid } from 'react-native'
import { type Technik, technik } from './technik'

export const anrufMoeglich = (): boolean => technik() !== null

/** Asks for the microphone, for the camera of a video call, and for headsets without a wire, which can be refused. */
export async function erlaubnis(video: boolean): Promise<{ mikro: boolean; kamera: boolean }> {
  const { RECORD_AUDIO, CAMERA, BLUETOOTH_CONNECT } = PermissionsAndroid.PERMISSIONS
  const wunsch: Permission[] = video
    ? [RECORD_AUDIO, CAMERA, BLUETOOTH_CONNECT]
    : [RECORD_AUDIO, BLUETOOTH_CONNECT]
  const antwort = await PermissionsAndroid.requestMultiple(wunsch)
  return { mikro: antwort[RECORD_AUDIO] === 'granted', kamera: !video || antwort[CAMERA] === 'granted' }
}

/** The engine is the browsers' own, compiled for phones: it takes and gives what the types of browsers say. */
export const aufnehmen = (was: MediaStreamConstraints): Promise<MediaStream> =>
  technik()?.mediaDevices.getUserMedia(was as never) as unknown as Promise<MediaStream>

export function neueLeitung(wie: RTCConfiguration): RTCPeerConnection {
  const Leitung = technik()?.RTCPeerConnection
  if (!Leitung) throw new Error('This build has no calls.')
  // Phones change between networks: new ways to them are looked for as long as the call lasts.
  const immer = { ...wie, continualGatheringPolicy: 'gather_continually' }
  return new Leitung(immer as never) as unknown as RTCPeerConnection
}

export const neuerStrom = (spuren: MediaStreamTrack[] = []): MediaStream =>
  new (technik() as Technik).MediaStream(spuren as never) as unknown as MediaStream

/** What the device can send, in the engine's order. */
export const codecs = (art: 'audio' | 'video'): RTCRtpCodec[] =>
  (technik()?.RTCRtpSender.getCapabilities(art)?.codecs ?? []) as unknown as RTCRtpCodec[]
