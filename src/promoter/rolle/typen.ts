/** GET "/me/rolle"; PUT "/me/rolle/pause" answers so too. */
export interface Rolle {
  rolle: 'kunde' | 'promoter' | 'beides'
  /** The account is there to meet people. */
  kunde: boolean
  /** Empty for who has nothing to do with the programme. */
  promoter?: Promoterstand | ''
  promoter_tab: boolean
  /** What the member can do about it. */
  schritte?: Rollenschritt[]
  /** The application may be filed before the photo verification. */
  einfach: boolean
  /** An application is noted and only waits for the selfie. */
  antrag_vorgemerkt: boolean
  selfie_noetig: boolean
  /** Where a promoter's notice goes. */
  kuendigung_an?: string
}

export type Promoterstand = 'aktiv' | 'ruhend' | 'pausiert' | 'antrag_offen' | 'antrag_abgelehnt' | 'gesperrt'

export type Rollenschritt =
  'ansicht_wechseln' | 'kunde_werden' | 'promoter_werden' | 'fortsetzen' | 'pausieren' | 'beenden'
