import { createAudioPlayer } from 'expo-audio'

/** What a caller hears while it rings at the other end, until the answer is called. */
export function rufton(): () => void {
  const spieler = createAudioPlayer(require('../../../assets/toene/rufton.wav'))
  spieler.loop = true
  spieler.play()
  return () => {
    spieler.pause()
    spieler.remove()
  }
}
