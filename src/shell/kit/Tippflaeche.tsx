import { Tippraum, type TippraumProps } from '@/platform/Tippraum'
import { EINFACH_TIPP, useEinfach } from '../einfach/einfach'
import { TIPP } from '../masse'

export type TippflaecheProps = Omit<TippraumProps, 'mindestens'>

/** A `Pressable` that a finger can't miss: small ones answer beyond their edge, more so in simple mode. */
export function Tippflaeche(druck: TippflaecheProps) {
  return <Tippraum mindestens={useEinfach() ? EINFACH_TIPP : TIPP} {...druck} />
}
