import { useEffect, useState, useSyncExternalStore } from 'react'
import { beiSicht } from '@/platform/sichtbar'
import { hoererkreis } from '@/shell/daten/hoererkreis'

/** When the member opened the lock before their locked chats; 0 while it is shut. */
let seit = 0
/** By the door of a single chat, not by the folder of them all. */
let durchTuer = false
const { hoeren, melden } = hoererkreis()

function setzen(neu: number): void {
  if (neu === seit) return
  seit = neu
  melden()
}

export const schloss = {
  seit: () => seit,
  auf(tuer = false) {
    durchTuer = tuer
    setzen(Date.now())
  },
  zu: () => setzen(0),
}

// Whoever takes up the phone next has to open it anew.
beiSicht((da) => da || schloss.zu())

export const useSchloss = () => useSyncExternalStore(hoeren, schloss.seit)

/** For a screen with a door: whoever came here by another way than the folder leaves nothing open behind them. */
export function useTuerZu(): void {
  const [kamOffen] = useState(() => schloss.seit() !== 0)
  useEffect(
    () => () => {
      if (durchTuer && !kamOffen) schloss.zu()
    },
    [kamOffen],
  )
}
