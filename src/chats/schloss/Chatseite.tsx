import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { F } from '@/shell/thema'
import { Tuer } from './Tuer'

interface Props {
  /** It is locked, and its lock not open. */
  zu: boolean
  /** Loads what lies behind. */
  laden: () => Promise<unknown>
  children: ReactNode
}

/** The frame of a chat's screen. What was begun in a locked one stays, out of sight, while a door stands before it. */
export function Chatseite({ zu, laden, children }: Props) {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <>
      <View
        role="main"
        style={[
          stil.seite,
          { backgroundColor: F.nacht, paddingTop: top, paddingBottom: bottom },
          zu && stil.weg,
        ]}
      >
        {children}
      </View>
      {zu ? <Tuer laden={laden} /> : null}
    </>
  )
}

const stil = StyleSheet.create({ seite: { flex: 1 }, weg: { display: 'none' } })
