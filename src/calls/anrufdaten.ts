/** What the screen of a call has to know to lead it. */
export interface Anrufdaten {
  /** Helps the two devices to find each other. */
  ice: RTCIceServer[]
  video: boolean
  name: string
  foto?: string | null
  uid: string
  /** The member has placed the call, and not accepted it. */
  ich: boolean
}

/** By ids in letters, as an address names them: a back end may count its calls. */
const bekannte = new Map<string, Anrufdaten>()

/**
 * In memory alone: only a tap of the member's begins or answers a call. An address can do neither, nor name a server
 * that would learn where they are.
 */
export const anrufMerken = (id: string, daten: Anrufdaten): void => void bekannte.set(String(id), daten)

export const anrufdaten = (id: string): Anrufdaten | undefined => bekannte.get(id)

/** Once it is over, no way back leads into it. */
export const anrufVergessen = (id: string): void => void bekannte.delete(id)
