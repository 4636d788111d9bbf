import { useLayoutEffect, useRef } from 'react'
import { Text, type TextInstance } from 'react-native'
import type { EineZeileProps } from './EineZeile'

export function EineZeile({ groesse, bis = 0.75, style, ...text }: EineZeileProps) {
  const zeile = useRef<TextInstance>(null)

  // Browsers fit no text to its room: how far it overflows tells how much it has to shrink.
  function einpassen() {
    const element = zeile.current as unknown as HTMLElement
    element.style.fontSize = `${groesse}px`
    const faktor = Math.max(bis, element.clientWidth / element.scrollWidth)
    element.style.fontSize = `${groesse * faktor}px`
  }
  useLayoutEffect(einpassen)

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
