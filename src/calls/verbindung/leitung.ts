import { codecs } from '@/platform/anruf/medien'
import { audioReihenfolge, codecReihenfolge } from './codecs'
import { grenze } from './grenze'
import type { Netz } from './netz'
import { fernTunen, sdpTunen, sdpVideoStart } from './sdp'

/** On what kind of line the call runs, and how many share it. */
export interface Lage {
  netz: Netz
  personen: number
}

export interface Beschreibung {
  type: RTCSdpType
  sdp: string
}

export const pcKonfig = (iceServers: RTCIceServer[]): RTCConfiguration => ({
  iceServers,
  bundlePolicy: 'max-bundle',
  rtcpMuxPolicy: 'require',
  iceCandidatePoolSize: 2,
})

/** Sets the own description, tuned; answers with what the engine has taken, for the other side to have the same. */
export async function lokalSetzen(
  pc: RTCPeerConnection,
  { type, sdp = '' }: RTCSessionDescriptionInit,
  { netz, personen }: Lage,
): Promise<Beschreibung> {
  const getunt = { type, sdp: sdpVideoStart(sdpTunen(sdp), netz, personen) }
  try {
    await pc.setLocalDescription(getunt)
    return getunt
  } catch {
    await pc.setLocalDescription({ type, sdp })
    return { type, sdp }
  }
}

export async function fernSetzen(
  pc: RTCPeerConnection,
  { type, sdp }: Beschreibung,
  { netz, personen }: Lage,
): Promise<void> {
  try {
    await pc.setRemoteDescription({ type, sdp: fernTunen(sdp, netz, personen) })
  } catch {
    await pc.setRemoteDescription({ type, sdp })
  }
}

/** The order in which both sides try them; without it the engine's own holds. */
export function codecsSetzen(transceiver: RTCRtpTransceiver, art: 'audio' | 'video'): void {
  try {
    const alle = codecs(art)
    if (alle.length)
      transceiver.setCodecPreferences?.(art === 'audio' ? audioReihenfolge(alle) : codecReihenfolge(alle))
  } catch {
    // Some engines refuse their own list.
  }
}

/** What a sender may take of the line; one that the engine can't limit sends as it likes. */
async function begrenzen(
  sender: RTCRtpSender,
  wie: Partial<RTCRtpEncodingParameters>,
  ganz: object = {},
): Promise<void> {
  try {
    const parameter = sender.getParameters()
    const [erste, ...weitere] = parameter.encodings ?? []
    Object.assign(parameter, ganz)
    parameter.encodings = [Object.assign(erste ?? {}, wie), ...weitere]
    await sender.setParameters(parameter)
  } catch {
    // It has not been agreed on yet, or its connection is closed.
  }
}

export const videoGrenze = (sender: RTCRtpSender, { netz, personen }: Lage, spar: boolean, active: boolean) =>
  begrenzen(
    sender,
    { ...grenze(netz, personen, spar), active, priority: 'low', networkPriority: 'low' },
    { degradationPreference: 'maintain-framerate' },
  )

/** Where the line is too narrow for both, the sound goes first. */
export const tonVorrang = (sender: RTCRtpSender) =>
  begrenzen(sender, { priority: 'high', networkPriority: 'high', maxBitrate: 40_000 })
