import type { Nachrichtsatz } from '@/chats/typen'
import type { Neues } from '@/chats/verlauf/typen'
import type { Freundschaftsstatus } from '@/friends/typen'
import type { Krisennummer } from '@/shell/notruf'

/** A message in a room's chat. */
export interface Raumnachricht extends Omit<Nachrichtsatz, 'at' | 'name' | 'anruf'> {
  name: string
  /** When it was sent: "YYYY-MM-DD HH:MM:SS" in UTC. */
  wann: string
}

/** GET "/me/raumchats/{raum}": the chat of a room. */
export interface Raumchat extends Neues<Raumnachricht> {
  /** As whom the member writes here. */
  ich?: { name: string }
  leute?: number
  /** How the member shows in the chat of a topic. */
  sichtbar?: Sichtbarkeit
  /** Seconds after which new messages delete themselves; 0 for never. */
  timer?: number
  bildschutz?: boolean
  /** Until when a moderator has silenced the member. */
  stumm_bis?: string
}

/** GET "/me/raeume": the topics, and what the member has to do with each. */
export interface Themenraeume {
  raeume: Record<string, Themenraum>
  /** Their topics, by category. */
  kategorien: Record<string, string[]>
  /** Others read the member's leisure rooms among their interests. */
  interessen_zeigen: boolean
  /** The topics in which anybody may know the member to be. */
  oeffentlich?: string[]
}

export type Schutz = 'gesundheit' | 'vertraulich' | 'intim'

export interface Themenraum {
  /** The member has ticked it. */
  aktiv: boolean
  /** Before one ticks it a sheet warns. */
  warn?: boolean
  schutz?: Schutz
  /** It has rules that one agrees to first. */
  regeln?: boolean
  tags?: string[]
  fragen?: Themenfrage[]
  /** Further ones, for whoever likes to tell more. */
  tiefer?: Themenfrage[]
  antworten?: Record<string, Themenantwort>
}

export interface Themenfrage {
  id: string
  art: 'text' | 'einzel' | 'mehrfach'
  optionen?: readonly string[]
  /** What the texts of the options are called by. */
  liste?: string
}

export interface Themenantwort {
  w?: string | string[]
  t?: string
  /** Whether it shows on the member's card, or counts in matching alone. */
  s: 'profil' | 'matching'
}

/** GET "/me/bio-aktuell": what the member's rooms would like to know by now. */
export interface BioAktuell {
  /** So many questions are new. */
  anzahl: number
  raeume?: Record<string, { fragen?: string[]; tags?: string[]; themen?: string[] }>
  /** Rooms that are new to the member, and may be something for them. */
  neue_raeume?: string[]
}

/** GET "/me/raeume/radar". */
export interface Radarwahl {
  /** A room of the member's takes them off the radar. */
  noetig: boolean
  /** They are on it all the same. */
  an: boolean
}

/** GET "/me/partner-angebote": what businesses may show the member in their rooms. */
export interface PartnerAngebote {
  /** There is something to choose for this account. */
  offen: boolean
  /** Notifications about new ones. */
  an: boolean
  /** Of the words that the member agrees to. */
  version: string
  raeume?: Record<string, boolean>
  /** Has refused them before there was a choice for each room. */
  widerspruch?: boolean
}

/** GET "/me/erlebnis-meldung": a quiet hint when somebody in a room plans something nearby. */
export interface ErlebnisMeldung {
  an: boolean
  raeume?: Record<string, boolean>
}

/** GET "/me/absicht": the broad choices, and what has come of them. */
export interface Absichtswahl {
  kacheln: { id: string; titel: string; verfuegbar: boolean }[]
  /** In the order in which they were chosen. */
  gewaehlt?: string[]
  /** Rooms that could not open yet, and why. */
  nicht_beigetreten?: { raum: string; grund: string }[]
  nachfragen?: Nachfrage[]
  /** The protected rooms, which open elsewhere. */
  mehr?: { gewaehlt?: boolean; raeume?: { raum: string; aktiv: boolean }[] }
  heute?: { sichtbar?: boolean; optionen?: Lustwahl[]; lust?: Lustwahl | null }
}

/** A question about a choice; its answers are rooms. */
export interface Nachfrage {
  kachel: string
  frage: string
  optionen: { raum: string; text: string; aktiv: boolean }[]
  gewaehlt?: string[]
}

/** What one may feel like for a day. */
export interface Lustwahl {
  art: string
  emoji: string
}

/** With the profile, or under an alias. */
export type Sichtbarkeit = 'profil' | 'anonym'

/** A row of GET "/me/raumchats": the chat of a topic that the member has joined, or may join. */
export interface RaumchatZeile {
  raum: string
  drin: boolean
  leute: number
  ungelesen: number
}

export type Rolle = 'gastgeber' | 'cogastgeber' | 'mitglied'

/** GET "/me/kunden-raeume/{number}": a room that a member has opened, or a group of friends. */
export interface Kundenraum {
  name: string
  /** None in a group of friends. */
  thema?: string
  unterthema_name?: string
  /** By invitation alone, or for all in the topic. */
  art: 'privat' | 'offen'
  /** It belongs to a partner business. */
  partner?: boolean
  beschreibung?: string
  gastgeber?: string[]
  mitglieder: number
  /** The member belongs to it. */
  drin: boolean
  rolle?: Rolle
  gruppe?: boolean
  leute?: Raummitglied[]
  /** Leads it, and may leave it all the same. */
  verlassbar?: boolean
  /** May remove others without being a host. */
  darf_entfernen?: boolean
  /** Only hosts write. */
  kanal?: boolean
  darf_schreiben?: boolean
  /** An open room shows to others once it has been looked at. */
  freigabe?: 'wartet' | 'abgelehnt'
  freigabe_grund?: string
  eingefroren?: boolean
  archiviert?: boolean
  /** Reports of the last day, for its hosts. */
  meldungen_24h?: number
  gesundheit_hinweis?: boolean
  krisen?: readonly Krisennummer[]
  /** What is planned from here is for those in it alone, where the plan names the room. */
  eigene_events?: boolean
}

export interface Raummitglied {
  user_id: string
  name: string
  foto?: string | null
  ich: boolean
  rolle: Rolle
  freund?: Freundschaftsstatus
}

/** GET "/me/kunden-raeume": the rooms that members have opened. */
export interface Kundenraeume {
  einladungen?: { id: string; name: string; thema: string; gastgeber?: string[] }[]
  meine?: Rundenzeile[]
  offen?: Rundenzeile[]
}

export interface Rundenzeile {
  id: string
  name: string
  thema: string
  art: 'privat' | 'offen'
  mitglieder: number
  rolle: Rolle
  archiviert: boolean
  /** Its topic is protected: whoever leaves that leaves the room too. */
  geschuetzt?: boolean
}

/** GET "/me/austritt": what ends for others once somebody has left a room or a topic. */
export interface Austritt {
  /** The titles of what they have planned there. */
  abgesagt: string[]
  /** So many rooms there the member has locked away: no list names them, yet they leave these too. */
  gesperrt?: number
}

/** GET "/me/raum-themen": the topics in which the member may open a room. */
export interface Raumthemen {
  kategorien?: { id: string; name: string; themen: Raumthema[] }[]
}

export interface Raumthema {
  id: string
  name: string
  geschuetzt: boolean
  /** One subtopic a room: they never mix. */
  unterthema_pflicht: boolean
  unterthemen?: { id: string; name: string }[]
}

/** GET "/me/kunden-raeume/aehnlich": what there is already, before another room opens. */
export interface Aehnlichkeit {
  kontingent: { offen: number; max_offen: number; privat: number; max_privat: number }
  /** An open room that a new one would repeat. */
  doppelt?: AehnlicherRaum
  raeume?: AehnlicherRaum[]
}

export interface AehnlicherRaum {
  id: string
  name: string
  art: 'privat' | 'offen'
  unterthema_name?: string
  mitglieder: number
  gleiche_region: boolean
  region?: string
  eingeladen: boolean
}

/** GET "/me/kunden-raeume/einladung/{token}": the room to which a link leads. */
export interface Raumeinladung {
  id: string
  name: string
  thema: string
  mitglieder: number
  gastgeber?: string[]
  beschreibung?: string
  geschuetzt: boolean
  drin: boolean
}

/** GET "/me/kunden-raeume/{number}/einladung" */
export interface Einladungslink {
  link: string
  /** The code as an image. */
  qr: string
}

/** Whom a host may ask in, or add to a group of friends. */
export interface Einladbar {
  leute?: { user_id: string; name: string; eingeladen: boolean }[]
  mitglieder?: number
  max_mitglieder?: number
}

/** GET "/me/communitys": the member's groups of friends, and the rooms that they have opened. */
export interface Communityliste {
  gruppen?: Community[]
  raeume?: Community[]
}

export interface Community {
  /** Its room is "k_" and this. */
  id: string
  name: string
  art: string
  mitglieder: number
}
