export const anrufMoeglich = (): boolean =>
  typeof RTCPeerConnection !== 'undefined' && navigator.mediaDevices !== undefined

/** A browser asks by itself as the devices open. */
export const erlaubnis = async (_video: boolean) => ({ mikro: true, kamera: true })

export const aufnehmen = (was: MediaStreamConstraints): Promise<MediaStream> =>
  navigator.mediaDevices.getUserMedia(was)

export const neueLeitung = (wie: RTCConfiguration): RTCPeerConnection => new RTCPeerConnection(wie)

export const neuerStrom = (spuren: MediaStreamTrack[] = []): MediaStream => new MediaStream(spuren)

/** What the device can send, in the engine's order. */
export const codecs = (art: 'audio' | 'video'): RTCRtpCodec[] =>
  RTCRtpSender.getCapabilities(art)?.codecs ?? []
