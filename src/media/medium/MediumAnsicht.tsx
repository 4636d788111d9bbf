import type { ReactElement } from 'react'
import { SnapKachel } from '../snap/SnapKachel'
import type { Medium } from '../typen'
import { MediumNormal } from './MediumNormal'

export interface MediumProps {
  md: Medium
  /** Takes the record that the back end has put in place of this one. */
  onNeu: (neu: Medium) => void
  /** Shows a text above the talk. */
  onFehler: (text: string) => void
  /** Lies in the lower corner: the time, and how far the message has come. */
  zeit?: ReactElement
  /** It is a cell of an album. */
  raster?: boolean
  /** So many more the album hides behind this cell. */
  plus?: number
  /** What a tap does instead of opening it. */
  onOeffnen?: () => void
  /** What a long press does on the message around it. */
  onLongPress?: () => void
  /** Answers a snap with another. */
  antworten?: () => void
}

/** A photo or video of a chat, in whatever state it is. */
export function MediumAnsicht(props: MediumProps) {
  return props.md.snap ? <SnapKachel {...props} /> : <MediumNormal {...props} />
}
