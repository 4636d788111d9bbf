import { useSyncExternalStore } from 'react'
import { ausgang } from '@/shell/ausgang/ausgang'
import { nachgeladen } from '@/shell/nachgeladen'

const Kamerabericht = nachgeladen(
  async () => (await import('./Kamerabericht')).Kamerabericht,
  ({ an }: { an: boolean }) => an,
)

const unterwegs = () => ausgang.alle().some(({ reihe }) => reihe === 'kamera')

/** Above every screen, once the camera has sent something. */
export const KameraberichtHost = () => (
  <Kamerabericht an={useSyncExternalStore(ausgang.hoeren, unterwegs, unterwegs)} />
)
