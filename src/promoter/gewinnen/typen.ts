import type { Betriebsstufe } from '@/texts/kennungen/betriebe'

/** GET "/promoter/partner-gewinnen": what a promoter wins businesses with. */
export interface PartnerWerbung {
  link: string
  /** What to send to a business, with the link in it. */
  teilen_text: string
  verguetung?: {
    /** Businesses pay for being partners, and promoters get their share. */
    gebuehr_eingefuehrt: boolean
    /** How many of this promoter's are. */
    partner: number
  }
  seite_offen: boolean
  /** Pages of the website: for businesses, and on what they can do in their portal. */
  seite: string
  portal_info: string
}

/** GET "/promoter/partner-gewinnen/pipeline": the businesses that a promoter is after, or has won. */
export interface PartnerPipeline {
  eintraege?: { stufe: Betriebsstufe; wartet_bestaetigung: boolean }[]
  /** Reminders that the promoter has set for today or before. */
  faellig?: number
}
