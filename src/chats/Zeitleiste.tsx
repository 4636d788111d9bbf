import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { memo, type ReactElement, type Ref, useCallback, useEffect, useImperativeHandle, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AnrufZeile } from './AnrufZeile'
import type { Reihe } from './reihen'
import { TagTrenner } from './TagTrenner'
import type { Nachricht } from './typen'

export interface ZeitleisteRef {
  zumEnde: () => void
}

interface Props {
  reihen: readonly Reihe[]
  /** Draws a message; a new function draws every row in view again. */
  zeichnen: (nachricht: Nachricht) => ReactElement
  /** Stands above the first row. */
  oben?: ReactElement
  ref?: Ref<ZeitleisteRef>
}

/** A new row needs a moment to take its place. */
const PAUSE_MS = 100

/** A talk, open at its last word. Only the rows near the window are built, and reused for others. */
export const Zeitleiste = memo(function Zeitleiste({ reihen, zeichnen, oben, ref }: Props) {
  const liste = useRef<FlashListRef<Reihe>>(null)
  const zumEnde = useCallback(() => void liste.current?.scrollToEnd({ animated: true }), [])
  useImperativeHandle(ref, () => ({ zumEnde }), [zumEnde])

  const gezeigt = useRef(reihen.length)
  useEffect(() => {
    const neue = reihen.length > gezeigt.current
    gezeigt.current = reihen.length
    if (!neue) return
    const uhr = setTimeout(zumEnde, PAUSE_MS)
    return () => clearTimeout(uhr)
  }, [reihen.length, zumEnde])

  const renderItem = useCallback(
    ({ item }: { item: Reihe }) => <View style={stil.reihe}>{reihe(item, zeichnen)}</View>,
    [zeichnen],
  )

  return (
    <FlashList
      ref={liste}
      data={reihen}
      keyExtractor={schluessel}
      getItemType={art}
      renderItem={renderItem}
      ListHeaderComponent={oben}
      maintainVisibleContentPosition={AM_ENDE}
      keyboardShouldPersistTaps="handled"
    />
  )
})

/** Opens at the last row, and stays there when the composer or the keyboard takes room from it. */
const AM_ENDE = { startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.1 }

function reihe(eine: Reihe, zeichnen: Props['zeichnen']): ReactElement {
  if ('tag' in eine) return <TagTrenner at={eine.tag} />
  return 'richtung' in eine ? <AnrufZeile anruf={eine} /> : zeichnen(eine)
}

const art = (eine: Reihe): string => ('tag' in eine ? 'tag' : 'richtung' in eine ? 'anruf' : 'nachricht')

const schluessel = (eine: Reihe): string => `${art(eine)} ${'tag' in eine ? eine.tag : eine.id}`

const stil = StyleSheet.create({
  // On a wide screen the two sides stay within one glance.
  reihe: { width: '100%', maxWidth: 760, alignSelf: 'center', paddingHorizontal: 12, paddingVertical: 3 },
})
