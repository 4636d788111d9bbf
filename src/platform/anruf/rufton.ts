import InCallManager from 'react-native-incall-manager'

/** What a caller hears while it rings at the other end, until the answer is called. It sounds where the call does. */
export function rufton(): () => void {
  InCallManager.startRingback('_DTMF_')
  return () => InCallManager.stopRingback()
}
