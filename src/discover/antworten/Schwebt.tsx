import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Erscheint } from '@/shell/kit/bewegung/Erscheint'
import { ABSTAND, RAND } from '@/shell/masse'
import { F } from '@/shell/thema'

/** A few words over the lower part of the card; the buttons stay free. */
export const Schwebt = ({ children }: { children: ReactNode }) => (
  <Erscheint style={[stil.tafel, { backgroundColor: F.pflaume, borderColor: F.linie }]}>{children}</Erscheint>
)

const stil = StyleSheet.create({
  tafel: {
    position: 'absolute',
    left: RAND,
    right: RAND,
    bottom: 102,
    gap: ABSTAND.s,
    padding: ABSTAND.m,
    borderWidth: 1,
    borderRadius: 18,
    boxShadow: '0 8px 24px rgba(0,0,0,.35)',
  },
})
