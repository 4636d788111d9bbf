import { createContext } from 'react'

/** Where a screen's page stands and which of its cards are open, for when new colours mount it anew. */
export function rollstand() {
  let gemerkt = { aussehen: '', y: 0 }
  return {
    /** Where a page begins that mounts in this look: another step of the same screen at its top. */
    anfang(aussehen: string): number {
      const y = gemerkt.aussehen === aussehen ? 0 : gemerkt.y
      gemerkt = { aussehen, y }
      return y
    },
    merken(y: number): void {
      gemerkt.y = y
    },
    /** The names of the open cards. */
    offen: new Set<string>(),
  }
}

export const RollstandCtx = createContext({ aussehen: '', rolle: rollstand() })
