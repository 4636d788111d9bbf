import { useLayoutEffect, useRef } from 'react'
import { Text, type TextInstance } from 'react-native'
import type { EineZeileProps } from './EineZeile'

export function EineZeile({ groesse, bis = 0.75, style, ...text }: EineZeileProps) {
  const zeile = useRef<TextInstance>(null)
  const { children } = text

  // Browsers fit no text to its room: how far it overflows tells how much it has to shrink.
  function einpassen() {
    const element = zeile.current as unknown as HTMLElement
    groesseSetzen(element, groesse)
    const { clientWidth, scrollWidth } = element
    // Both are rounded: a part of a point too much would cut the last letters.
    if (scrollWidth > clientWidth)
      groesseSetzen(element, groesse * Math.max(bis, (clientWidth - 1) / scrollWidth))
  }
  // With the frame that shows it, which lays out the page anyway: asked now, the browser would do so for this alone.
  // biome-ignore lint/correctness/useExhaustiveDependencies: other words need another size; `onLayout` tells of another width.
  useLayoutEffect(() => {
    const bild = requestAnimationFrame(einpassen)
    return () => cancelAnimationFrame(bild)
  }, [children, groesse, bis])

  return (
    <Text
      ref={zeile}
      numberOfLines={1}
      onLayout={einpassen}
      style={[style, { fontSize: groesse }]}
      {...text}
    />
  )
}

/** Whatever is written makes the browser lay out the page anew before the next line is measured. */
function groesseSetzen({ style }: HTMLElement, groesse: number): void {
  const neu = `${groesse}px`
  if (style.fontSize !== neu) style.fontSize = neu
}
