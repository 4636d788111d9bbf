import type { Href } from 'expo-router'
import { hoererkreis } from '../daten/hoererkreis'

const kreis = hoererkreis()
let ort: Href | undefined

/** The screen of a running call, which would end with it: the member may go elsewhere, and must find it again. */
export const bleibend = {
  ort: (): Href | undefined => ort,
  hoeren: kreis.hoeren,
  /** Until the answer is called. */
  merken(wo: Href): () => void {
    ort = wo
    kreis.melden()
    return () => {
      if (ort !== wo) return
      ort = undefined
      kreis.melden()
    }
  },
}
