/** More than phones show of it on each other would only cost them warmth and line. */
export const kameraVorgabe = (front: boolean): MediaTrackConstraints => ({
  facingMode: front ? 'user' : 'environment',
  width: 640,
  height: 480,
  frameRate: 30,
})

/** Quiet surroundings, no echo, one loudness: in the names that browsers know, and in those of the phones' engine. */
export const TON = {
  echoCancellation: true,
  noiseSuppression: true,
  autoGainControl: true,
  googEchoCancellation: true,
  googNoiseSuppression: true,
  googAutoGainControl: true,
  googHighpassFilter: true,
} satisfies MediaTrackConstraints & Record<string, boolean>
