/** "f": a member's own friend code; "p": a promoter's code. */
export type CodeArt = 'f' | 'p'

export interface Einladung {
  art: CodeArt
  code: string
  /** The channel by which it came. */
  k?: string
  /** Invited as a friend. */
  fr?: boolean
}

/** Who invited the person that is about to create an account, as this device remembers it. */
export interface Tippgeber extends Einladung {
  /** When it was stored, in milliseconds. */
  seit: number
}

/** What every call that creates an account tells about the invitation. */
export interface Einladungsfelder {
  promoter_code: string | null
  freunde_code: string | null
  einladung_kanal: string | null
  einladung_freund: boolean
  /** The person said that nobody invited them. */
  einlader_niemand: boolean
  /** The code of a link whose inviter the person replaced by another one. */
  einlader_ueberstimmt: string | null
}

/** GET "/einladung/wer"; POST "/me/einlader" answers so too. */
export interface Einlader {
  vorname?: string
}

/** GET "/einladung/suche". */
export interface EinladerSuche {
  treffer?: EinladerTreffer[]
}

export interface EinladerTreffer {
  art: CodeArt
  code: string
  vorname: string
  benutzername?: string
}

/** GET "/me/einlader". */
export interface EinladerStand {
  /** The member may still name who invited them. */
  offen: boolean
}

/** GET "/me/freundschaften/hallo": whom the member could greet, as one has invited the other. */
export interface Hallo {
  hallo?: Begruessung[]
}

export interface Begruessung {
  user_id: string
  name: string
  foto?: string
  /** What the other person is to the member. */
  rolle: 'einlader' | 'eingeladen'
  /** The other person's friend request still waits. */
  anfrage: boolean
}

/** What a member wants to use the app for. */
export type Nutzung = 'gratis' | 'beides' | 'kunde' | 'promoter'

/** GET "/me/einstieg": how a new member finds their way in. */
export interface EinstiegStand {
  aktiv: boolean
  /** The question what they want to use the app for is due. */
  popup: boolean
  /** Who invited them, where the two may write to each other. */
  einlader?: string
  wahlen?: Nutzung[]
  wahl?: Nutzung
  fertig: boolean
  /** After the last step Pimo's welcome follows. */
  pimo: boolean
  schritte: Einstiegsschritt[]
  naechster?: Einstiegsschritt
  /** Of who wants to recommend the app. */
  promoter_blatt?: PromoterBlattStand
}

export interface PromoterBlattStand {
  selfie: boolean
  /** Address and bank account are there. */
  auszahlung: boolean
  /** Their page can be opened: the application was accepted. */
  auszahlung_ziel: boolean
  /** "offen": the application is with the team. */
  stand: string
  code?: string
  /** Where the picture of the code lies. */
  qr?: string
  link?: string
}

export interface Einstiegsschritt {
  schritt: string
  titel: string
  erledigt: boolean
  /** The member has put it off. */
  spaeter: boolean
  /** No bar stands for it. */
  optional: boolean
}

/** GET "/me/einladen/vorteile": what inviting has brought. Amounts are whole Rappen. */
export type Vorteile = KundenVorteile | PromoterVorteile

interface KundenVorteile {
  rolle: 'kunde'
  waehrung?: string
  eingeladen: number
  /** Of those invited. */
  zahlend: number
  /** What a promoter would have earned on them so far, and earns per month on each who pays. */
  haettest_rappen: number
  je_freund_monat_rappen: number
}

interface PromoterVorteile {
  rolle: 'promoter'
  waehrung?: string
  klicks: number
  registriert: number
  zahlend: number
  /** Of the last month. */
  aktuell_monat_rappen: number
  dieser_monat_rappen: number
  /** One level below the member, and two. */
  team: Record<'promoter_ebene2' | 'promoter_ebene3' | 'kunden_ebene2' | 'kunden_ebene3', number>
  /** Who came as a friend, not by a promoter's link, earns them nothing. */
  vorher?: { haettest_rappen: number }
}
