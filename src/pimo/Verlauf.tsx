import { type ReactNode, useRef } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'

interface Props {
  /** How many things were said; none yet is read from its beginning. */
  stand: number
  children: ReactNode
}

/** A talk with Pimo, at its latest words as they come; whoever reads on above stays there. */
export function Verlauf({ stand, children }: Props) {
  const rolle = useRef<ScrollViewInstance>(null)
  const gezeigt = useRef(0)

  function gewachsen() {
    if (stand === gezeigt.current) return
    rolle.current?.scrollToEnd({ animated: gezeigt.current > 0 })
    gezeigt.current = stand
  }

  return (
    <ScrollView
      ref={rolle}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={gewachsen}
      // The keyboard takes room from below.
      onLayout={() => stand && rolle.current?.scrollToEnd({ animated: false })}
      contentContainerStyle={stil.verlauf}
    >
      {children}
    </ScrollView>
  )
}

const stil = StyleSheet.create({
  verlauf: {
    width: '100%',
    maxWidth: BREITE.formular,
    alignSelf: 'center',
    gap: ABSTAND.m,
    paddingHorizontal: RAND,
    paddingVertical: ABSTAND.l,
  },
})
