import { type RefObject, useLayoutEffect } from 'react'
import type { ModalInstance } from 'react-native'

interface Lage {
  offen: boolean
  verdeckt: boolean
  /** Above banners too. */
  zuoberst: boolean
}

/** Above all that a screen puts over itself. */
const SCHICHTEN = 10_000
export const BANNER = 1_000_000

let zuletzt = 0

/** The layer opened last lies in front, wherever it stands in the page; a covered one keeps what was written in it. */
export function useEbene(schicht: RefObject<ModalInstance | null>, { offen, verdeckt, zuoberst }: Lage) {
  useLayoutEffect(() => {
    const huelle = offen ? huelleVon(schicht) : null
    if (!huelle) return
    zuletzt += 1
    huelle.style.position = 'relative'
    huelle.style.zIndex = String((zuoberst ? BANNER : SCHICHTEN) + zuletzt)
  }, [schicht, offen, zuoberst])

  useLayoutEffect(() => {
    const huelle = offen ? huelleVon(schicht) : null
    if (huelle) huelle.hidden = verdeckt
  }, [schicht, offen, verdeckt])
}

const huelleVon = ({ current }: RefObject<ModalInstance | null>) =>
  (current as unknown as HTMLElement | null)?.closest<HTMLElement>('body > div') ?? null

export const bleibtVerdeckt = (_imSchirm: boolean): boolean => true
