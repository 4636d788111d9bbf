import type { Nachricht, Zitiert } from '@/chats/typen'
import type { Neues } from '@/chats/verlauf/typen'

/** A message in a room's chat. */
export interface Raumnachricht extends Omit<Nachricht, 'at' | 'name' | 'antwort' | 'anruf'> {
  name: string
  /** When it was sent: "YYYY-MM-DD HH:MM:SS" in UTC. */
  wann: string
  antwort?: Zitiert | null
}

/** GET "/me/raumchats/{raum}": the chat of a room. */
export interface Raumchat extends Neues<Raumnachricht> {
  /** As whom the member writes here. */
  ich?: { name: string }
  leute: number
  /** Seconds after which new messages delete themselves; 0 for never. */
  timer?: number
  bildschutz?: boolean
}

/** GET "/me/kunden-raeume/{number}": a room that a member has opened, or a group of friends. */
export interface Kundenraum {
  name: string
  mitglieder: number
  /** The member belongs to it. */
  drin: boolean
  gruppe?: boolean
}

/** GET "/me/communitys": the member's groups of friends, and the rooms that they have opened. */
export interface Communityliste {
  gruppen: Community[]
  raeume: Community[]
}

export interface Community {
  /** Its room is "k_" and this. */
  id: string
  name: string
  art: string
  mitglieder: number
}
