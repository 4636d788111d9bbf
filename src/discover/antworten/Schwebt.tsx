import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Erscheint } from '@/shell/kit/bewegung/Erscheint'
import { ABSTAND, RAND } from '@/shell/masse'
import { F } from '@/shell/thema'

interface Props {
  /** Without a card to lie on it takes room of its own. */
  allein?: boolean
  children: ReactNode
}

/** A few words over the lower part of the card; the buttons stay free. */
export const Schwebt = ({ allein, children }: Props) => (
  <View style={allein ? stil.allein : stil.ort}>
    <Erscheint style={[stil.tafel, { backgroundColor: F.pflaume, borderColor: F.linie }]}>
      {children}
    </Erscheint>
  </View>
)

const stil = StyleSheet.create({
  ort: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 102,
    alignItems: 'center',
    paddingHorizontal: RAND,
    pointerEvents: 'box-none',
  },
  allein: { alignItems: 'center' },
  tafel: {
    width: '100%',
    maxWidth: 440,
    gap: ABSTAND.s,
    padding: ABSTAND.m,
    borderWidth: 1,
    borderRadius: 18,
    boxShadow: '0 8px 24px rgba(0,0,0,.35)',
  },
})
