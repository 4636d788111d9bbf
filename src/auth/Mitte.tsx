import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Rollraum } from '@/shell/kit/seite/Rollraum'

const LUFT = 16

/** A form in the middle of the screen; `oben` keeps it clear of what lies over the top. */
export const Mitte = ({ children, oben = 0 }: { children: ReactNode; oben?: number }) => (
  <Rollraum contentContainerStyle={[stil.mitte, { paddingTop: oben + LUFT }]}>{children}</Rollraum>
)

const stil = StyleSheet.create({
  mitte: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    padding: LUFT,
    gap: 14,
  },
})
