import { createContext, use, useCallback, useContext, useEffect, useLayoutEffect, useRef } from 'react'
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, type ViewInstance } from 'react-native'
import { ortsfest } from '@/platform/liste/ortsfest'
import { RollstandCtx } from '../../aussehen/rollstand'
import { rollkreis } from '../../wibo/rahmen'
import { WiboPlatz } from '../../wibo/WiboPlatz'

const LUFT = 12

type Zeigen = (stueck: Pick<ViewInstance, 'measureInWindow'> | null) => void

const ZeigenCtx = createContext<Zeigen>(() => undefined)

/** Moves a piece of the page up, so that what belongs under it has room above the keyboard. */
export const useZeigen = () => useContext(ZeigenCtx)

/** A page of fields that scrolls. */
export function Rollraum({ children, ...props }: ScrollViewProps) {
  const raum = useRef<ScrollViewInstance>(null)
  const gerollt = useRef(0)
  const { aussehen, rolle } = use(RollstandCtx)

  useLayoutEffect(() => {
    const y = rolle.anfang(aussehen)
    if (y) raum.current?.scrollTo({ y, animated: false })
  }, [rolle, aussehen])

  const haelt = props.maintainVisibleContentPosition !== undefined
  useEffect(() => (haelt ? ortsfest(raum.current) : undefined), [haelt])

  const zeigen = useCallback<Zeigen>((stueck) => {
    raum.current?.getNativeScrollRef()?.measureInWindow((_x, oben, _breite, hoehe) =>
      stueck?.measureInWindow((_x, y) => {
        // High enough already: a page that moves without need is hard to read.
        if (y >= oben && y < oben + hoehe / 3) return
        raum.current?.scrollTo({ y: gerollt.current + y - oben - LUFT })
      }),
    )
  }, [])

  return (
    <ZeigenCtx value={zeigen}>
      <ScrollView
        tabIndex={-1}
        ref={raum}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...props}
        onScroll={({ nativeEvent }) => {
          // A browser tells of the last move a little later, when the page may be gone.
          if (!raum.current) return
          gerollt.current = nativeEvent.contentOffset.y
          rolle.merken(gerollt.current)
          rollkreis.melden(gerollt.current)
        }}
      >
        {children}
        <WiboPlatz />
      </ScrollView>
    </ZeigenCtx>
  )
}
