import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network'
import type { Netz } from '../verbindung/netz'

const ARTEN: Partial<Record<NetworkStateType, Netz>> = {
  [NetworkStateType.WIFI]: 'wlan',
  [NetworkStateType.CELLULAR]: 'mobil',
  [NetworkStateType.NONE]: 'keins',
}

/** Tells how the device is connected, now and with each change, until the answer is called. */
export function netzBeobachten(melden: (netz: Netz) => void): () => void {
  const lesen = ({ type }: NetworkState) => melden((type && ARTEN[type]) ?? '')
  const hoerer = addNetworkStateListener(lesen)
  getNetworkStateAsync()
    .then(lesen)
    .catch(() => undefined)
  return () => hoerer.remove()
}
