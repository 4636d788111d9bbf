import { createContext, type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** Longer than between two taps of somebody who taps their way through pictures. */
const RUHE_MS = 1000

export const KommtVonSelbst = createContext(false)

/** Around what comes by itself: its layers answer to no finger that was tapping on when they came. */
export const VonSelbst = ({ children }: { children: ReactNode }) => (
  <KommtVonSelbst value={true}>{children}</KommtVonSelbst>
)

/** Lies above a layer and takes each tap, until the finger has rested for a moment. */
export function Ruhe() {
  const [zuletzt, setZuletzt] = useState(() => Date.now())
  const [vorbei, setVorbei] = useState(false)
  useEffect(() => {
    const uhr = setTimeout(() => setVorbei(true), zuletzt + RUHE_MS - Date.now())
    return () => clearTimeout(uhr)
  }, [zuletzt])

  if (vorbei) return null
  return (
    <View
      aria-hidden
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => {
        setZuletzt(Date.now())
        return true
      }}
    />
  )
}
