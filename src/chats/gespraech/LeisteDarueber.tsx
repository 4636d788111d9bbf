import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react'
import { type StyleProp, View, type ViewInstance, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useKopfhoehe } from '@/shell/kit/seite/Kopfzeile'
import { useHier } from '../hier'
import type { NachrichtId } from '../typen'

export interface LeisteRef {
  /** For one at the talk's upper edge that is out of sight: the talk then goes there. */
  zeigen: () => void
}

interface Props {
  id: NachrichtId
  style: StyleProp<ViewStyle>
  children: ReactNode
  ref: Ref<LeisteRef>
}

/** What opens above a message. */
export function LeisteDarueber({ id, style, children, ref }: Props) {
  const leiste = useRef<ViewInstance>(null)
  const oben = useSafeAreaInsets().top + useKopfhoehe()
  const { hinScrollen } = useHier()
  // The talk first goes back to where it stood before this opened.
  const zeigen = () =>
    requestAnimationFrame(() => leiste.current?.measureInWindow((_x, y) => y < oben && hinScrollen(id)))
  useImperativeHandle(ref, () => ({ zeigen }))
  return (
    <View ref={leiste} style={style}>
      {children}
    </View>
  )
}
