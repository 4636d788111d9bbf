/** GET "/virus/mein-link": the member's own link, ready to be passed on. Its words come from the back end. */
export interface MeinLink {
  /** Opens WhatsApp with the message. */
  whatsapp: string
  text: string
  /** Who came through it. */
  angesteckt: number
  texte: Partial<
    Record<
      | 'kopf'
      | 'karte_titel'
      | 'karte_text'
      | 'karte_aus'
      | 'karte_whatsapp'
      | 'teilen'
      /** With "{n}". */
      | 'karte_zaehler',
      string
    >
  >
}

/** GET "/virus/wettbewerb?lang="; a vote answers so too. */
export interface Abstimmung {
  eingerichtet: boolean
  angemeldet: boolean
  /** A made pick stays on show in "schaetzen" and "schluss". */
  phase: string
  optionen?: Antwortoption[]
  meine?: {
    wahl?: string
    darf_schaetzen: boolean
    geburt_noetig: boolean
    geburt_text?: string
    /** Where the birth date is entered. */
    geburt_app?: string
  }
  texte: Partial<
    Record<
      | 'geburt'
      | 'eingang'
      /** With "{wahl}". */
      | 'eingang_stimme'
      | 'opt_vorbei'
      | 'titel'
      | 'tippen',
      string
    >
  >
}

export interface Antwortoption {
  wahl: string
  text: string
  waehlbar: boolean
}
