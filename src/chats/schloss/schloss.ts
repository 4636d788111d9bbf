import { useSyncExternalStore } from 'react'
import { beiSicht } from '@/platform/sichtbar'
import { hoererkreis } from '@/shell/daten/hoererkreis'

/** When the member opened the lock before their locked chats; 0 while it is shut. */
let seit = 0
const { hoeren, melden } = hoererkreis()

function setzen(neu: number): void {
  if (neu === seit) return
  seit = neu
  melden()
}

export const schloss = {
  seit: () => seit,
  auf: () => setzen(Date.now()),
  zu: () => setzen(0),
}

// Whoever takes up the phone next has to open it anew.
beiSicht((da) => da || schloss.zu())

export const useSchloss = () => useSyncExternalStore(hoeren, schloss.seit)
