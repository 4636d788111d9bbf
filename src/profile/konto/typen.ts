import type { Kontoangebot } from '@/auth/typen'

/** GET "/me/sessions": a device that is signed in. */
export interface Sitzung {
  id: string
  device_label?: string
  last_seen_at: string
  /** It is the one that asks. */
  diese?: boolean
}

/** GET "/me/konten": an account of the same person. */
export interface Konto {
  id: string
  name: string
  foto?: string
  /** "firma" for a company's; anything else is private. */
  art: string
  /** "kunde", "promoter" or "firma". */
  rollen?: string[]
  /** This device is signed in with it. */
  aktiv: boolean
  /** Its promoter code, or empty. */
  code?: string
}

/** GET "/me/geraete/verknuepft": a computer that was signed in by a link. */
export interface VerknuepftesGeraet {
  id: string
  geraet: string
  land?: string
  zuletzt: string
}

/** POST "/me/geraete/qr/pruefen": the device that asks to be signed in. */
export type Verknuepfung = Pick<VerknuepftesGeraet, 'geraet' | 'land'>

/** POST "/me/konto-sichern": where the code went, or the other account that has this address. */
export interface Gesichert {
  email_maskiert?: string
  zusammenfuehren?: Kontoangebot
}

/** GET "/me/paar": empty without a couple. */
export interface PaarStand {
  id?: string
  status?: 'requested' | 'confirmed' | 'checkin' | 'gifted'
  von_mir_beantragt?: boolean
  partner?: { name: string }
  checkin_due_at?: string
  /** The member's own check-in is due. */
  checkin_offen?: boolean
  partner_checkin?: boolean
  gift_note?: string
}
