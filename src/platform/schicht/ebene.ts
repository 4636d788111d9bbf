import { type RefObject, useEffect } from 'react'
import { type ModalInstance, Platform } from 'react-native'

interface Lage {
  offen: boolean
  verdeckt: boolean
  /** Above banners too. */
  zuoberst: boolean
}

/**
 * A layer that something covers hides, and keeps what was written in it. Android takes its window away with the screen
 * below, and brings it back only when told; iOS has to be told both.
 */
export function useEbene(schicht: RefObject<ModalInstance | null>, { offen, verdeckt }: Lage): void {
  useEffect(() => {
    const { current } = schicht
    if (!offen || !verdeckt || !current) return
    if (Platform.OS === 'ios') current.setNativeProps({ visible: false })
    return () => current.setNativeProps({ visible: true })
  }, [schicht, offen, verdeckt])
}

/** What belongs to no screen has a window that nobody takes away: it closes until nothing covers it. */
export const bleibtVerdeckt = (imSchirm: boolean): boolean => imSchirm
