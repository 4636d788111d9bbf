import { useIsFocused } from 'expo-router'
import { useState } from 'react'

/** The sheets of a screen, of which one at a time is open. */
export function useBlatt() {
  // A closing sheet still shows what it was opened with.
  const [blatt, setBlatt] = useState({ name: '', offen: false, mal: 0 })
  const zuSehen = useIsFocused()
  return {
    name: blatt.name,
    /** Another number for each opening: as a key it lets the sheet begin anew. */
    mal: blatt.mal,
    oeffnen: (name: string) => setBlatt(({ mal }) => ({ name, offen: true, mal: mal + 1 })),
    schliessen: () => setBlatt((bisher) => ({ ...bisher, offen: false })),
    // What arrives after the member has left must not cover another screen.
    istOffen: (name: string) => zuSehen && blatt.offen && blatt.name === name,
  }
}
