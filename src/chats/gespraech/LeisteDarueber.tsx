import { type ReactNode, useEffect, useRef } from 'react'
import { type StyleProp, View, type ViewInstance, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useEinfach } from '@/shell/einfach/einfach'
import { kopfhoehe } from '@/shell/kit/seite/Kopfzeile'
import { useHier } from '../hier'
import type { NachrichtId } from '../typen'

interface Props {
  id: NachrichtId
  style: StyleProp<ViewStyle>
  children: ReactNode
}

/** By then it has its place. */
const OFFEN_MS = 400

/** What opens above a message. For one at the talk's upper edge that is out of sight: the talk then goes there. */
export function LeisteDarueber({ id, style, children }: Props) {
  const leiste = useRef<ViewInstance>(null)
  const oben = useSafeAreaInsets().top + kopfhoehe(useEinfach())
  const { hinScrollen } = useHier()
  useEffect(() => {
    const uhr = setTimeout(
      () => leiste.current?.measureInWindow((_x, y) => y < oben && hinScrollen(id)),
      OFFEN_MS,
    )
    return () => clearTimeout(uhr)
  }, [id, oben, hinScrollen])
  return (
    <View ref={leiste} style={style}>
      {children}
    </View>
  )
}
