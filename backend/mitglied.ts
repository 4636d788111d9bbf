import type { CodeArt } from '../src/promoter/typen'
import type { Funktion, Me } from '../src/shell/typen'
import type { Teamrolle } from '../src/texts/kennungen/teamrollen'

export interface Mitglied {
  id: string
  /** What the member's own "/me" answers. */
  konto: Required<Omit<Me, 'id' | `promoter_${string}`>>
  /** In E.164 form; empty without a confirmed number. */
  nummer: string
  /** When the member last proved it. */
  nummer_seit?: number
  /** When the member, long away, was asked for an address as a second way in. */
  adresse_erbeten?: number
  /** One that the member has typed and not proved yet. */
  nummer_neu?: string
  /** "frau", "mann" or "andere"; empty while the member has not said. */
  geschlecht: string
  /** The one change that members make by themselves is used up. */
  geschlecht_geaendert?: boolean
  /** The team has asked the member whether it is right. */
  geschlecht_frage?: boolean
  geburtsdatum: string
  /** The member has said that they are too young: until this day, their 18th birthday, the account is closed. */
  zu_bis?: string
  /** For the team alone: others know the member by the first name. */
  nachname?: string
  /** When the member last used the app, in milliseconds. */
  zuletzt: number
  /** Features switched apart from everyone's for this member. */
  funktionen: Partial<Record<Funktion, boolean>>
  /** The @name, without its "@". */
  benutzername?: string
  /** When the member last chose it; never while it is the one we suggested. */
  benutzername_seit?: number
  /** When the member took other names of late. */
  namenswechsel?: number[]
  /** Friends who have the number find the member by it. */
  findbar?: boolean
  /** By what else others find the member: unless switched off, by @name and name; by e-mail only when switched on. */
  findbar_benutzername?: boolean
  findbar_name?: boolean
  findbar_email?: boolean
  /** The member works for the service, as this. */
  teamrolle?: Teamrolle
  /** The version of the terms that the member accepted on joining. */
  agb?: string | null
  /** Who brought the member, where somebody did. */
  einlader?: Einlader
  /** The country from which the member was last online, where that is not the account's. */
  online_aus?: string
  /** The member said that nobody did. */
  ohne_einlader?: boolean
}

export interface Einlader {
  mitglied: string
  /** By a friend's code or a promoter's. */
  art: CodeArt
  kanal: string | null
  /** Invited as a friend. */
  freund: boolean
  /** The code of a link whose inviter the person replaced by this one. */
  ueberstimmt: string | null
  /** When they said so, mostly on joining. */
  seit?: number
  /** The inviter was a promoter by then, so this one counts for them, whichever link it was. */
  promoter?: boolean
  /** They were a member before: they belong to the inviter's team, but are nobody new. */
  spaeter?: true
}

/** What an account begins with. */
export const NEUES_KONTO: Mitglied['konto'] = {
  display_name: '',
  email: null,
  language: 'de',
  country: 'CH',
  nur_chat: false,
  nur_promoter: false,
  einfache_ansicht: null,
  handy_pflicht: false,
  geburt_offen: true,
  land_frage: null,
  warnung: null,
  selfie_verifiziert: false,
  telefon_bestaetigt: false,
  konto_gesichert: false,
  loeschen_ohne_passwort: true,
  deletion_at: null,
  sichtbarkeit: 'oeffentlich',
  is_test: false,
}
