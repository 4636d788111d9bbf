import { DeviceType, getDeviceTypeAsync } from 'expo-device'
import * as Ausrichtung from 'expo-screen-orientation'
import { Dimensions } from 'react-native'
import { istTablet } from './istTablet'

const ARTEN = { [DeviceType.TABLET]: 'tablet', [DeviceType.DESKTOP]: 'desktop' } as const

/** Locks phones upright and leaves tablets free, again after every change of the screen's size. */
export function ausrichtungFestlegen(): () => void {
  let art: 'telefon' | 'tablet' | 'desktop' | null = null
  let zuletzt: boolean | null = null

  async function anwenden() {
    const { width, height } = Dimensions.get('screen')
    const frei = istTablet(art, width, height)
    if (frei === zuletzt) return
    zuletzt = frei
    try {
      if (frei) await Ausrichtung.unlockAsync()
      else await Ausrichtung.lockAsync(Ausrichtung.OrientationLock.PORTRAIT_UP)
    } catch (fehler) {
      zuletzt = null
      console.warn('[ausrichtung] Sperre nicht gesetzt:', (fehler as Error).message)
    }
  }

  getDeviceTypeAsync()
    .then((typ) => {
      art = ARTEN[typ as keyof typeof ARTEN] ?? 'telefon'
    })
    .catch(() => undefined)
    .finally(anwenden)
  const hoerer = Dimensions.addEventListener('change', anwenden)
  return () => hoerer.remove()
}
