import type { Befinden } from '@/shell/typen'
import type { Freigabemodus } from '@/texts/kennungen/freigabe'

/** A place on earth, in degrees, for all that computes with places; records may keep another form. */
export interface Punkt {
  lat: number
  lon: number
}

/** GET "/me/chat-live" lists them in `live`: where this device shows its member's place. */
export interface ChatLive {
  id: string
  /** Until when. */
  bis?: string
}

/** Something is going on around here, from 1 to 4; who it is stays unsaid. */
export interface Wolke extends Punkt {
  stufe: number
}

/** GET "/me/karte/freigabe": what the device must know before it reports where it is. */
export interface Freigabe {
  modus: Freigabemodus
  /** When it ends by itself. */
  bis?: string
  /** Friends also see how the member is on their way. */
  bewegung: boolean
}

export type Bewegungsart = 'steht' | 'zu_fuss' | 'velo' | 'auto' | 'zug' | 'flugzeug' | 'fahrzeug'

/** How somebody is on their way, as friends see it. */
export interface Bewegung {
  art: Bewegungsart
  emoji: string
  /** About; nobody shall read a speed from it. */
  kmh?: number
  /** Minutes since it was so. */
  vor_min: number
}

/** A friend who shows where they are. */
export interface Kartenfreund extends Punkt {
  user_id: string
  name: string
  foto?: string | null
  /** The figure that stands for them in place of their photo. */
  avatar?: string
  /** The place's age in minutes, unless it is new. */
  zuletzt_min?: number
  bewegung?: Bewegung
  befinden?: Befinden
}

/** GET "/me/karte" */
export interface KartenDaten {
  auf_karte?: Kartenfreund[]
  /** The member's own place, as their friends see it. */
  ich?: Punkt & { bewegung?: Bewegung }
  name: string
  foto?: string | null
  avatar?: string
  freigabe: Freigabe
  /** The chosen friends. */
  auswahl?: string[]
  freunde?: { user_id: string; name: string }[]
  einwilligung: boolean
}
