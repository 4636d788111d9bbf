import type { Person } from '@/shell/typen'

/** GET "/me/snaps/stand". */
export interface SnapStand {
  /** The longest film that the member may record, in seconds. */
  video_max?: number
}

/** GET "/me/snaps/empfaenger": to whom the camera can send, but for groups. */
export interface Snapliste {
  freunde?: Snapfreund[]
  /** The ids of the closest friends, and of those who got something last. */
  beste?: string[]
  zuletzt?: string[]
}

export interface Snapfreund extends Person {
  /** Days in a row on which the two have sent each other snaps. */
  serie?: number
  /** False while they get photos alone, and why. */
  snap?: boolean
  grund?: string
}

/** What goes along with POST "/me/kamera/senden", as JSON in the part `ziele`. */
export interface Kameraziele {
  freunde: string[]
  gruppen: string[]
  story: boolean
  sichtbarkeit: 'freunde'
  /** It opens once, for so many seconds. */
  snap: boolean
  sekunden: number
}

export interface Zielergebnis {
  ok: boolean
  fehler?: string
  reason?: string
}

/** The reply: what has become of it, by target. */
export interface KameraGesendet {
  story?: Zielergebnis
  freunde?: Record<string, Zielergebnis>
  gruppen?: Record<string, Zielergebnis>
}
