/** More than phones show of it on each other would only cost them warmth and line. */
export const kameraVorgabe = (front: boolean): MediaTrackConstraints => ({
  facingMode: front ? 'user' : 'environment',
  width: 640,
  height: 480,
  frameRate: 30,
})

/** Both engines' names for the same: quiet surroundings, no echo, one loudness. */
export const TON: MediaTrackConstraints = {
  echoCancellation: true,
  noiseSuppression: true,
  autoGainControl: true,
}
