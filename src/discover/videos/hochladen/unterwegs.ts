import type { Auftrag, Wartend } from '@/shell/ausgang/auftrag'
import { neuerName } from '@/shell/daten/senden/neuerName'

/** The outbox's row of a member's videos. */
export const VIDEOS = 'kurzvideos'

/** A video as its author prepares it. */
export interface Entwurf {
  /** Where the film lies on this device. */
  uri: string
  text: string
  /** An open topic; empty for none. */
  raum: string
  oeffentlich: boolean
  /** It was refused, and goes once more. */
  auftrag?: string
  /** The refused one whose film this one's has replaced. */
  statt?: string
}

/** One on its way, or its outcome that the member has not seen. */
export type Unterwegs = Wartend<Entwurf>

export const prozent = ({ anteil = 0 }: Unterwegs): number => Math.round(anteil * 100)

export function videoAuftrag(entwurf: Entwurf): Auftrag<Entwurf> {
  const { uri, text, raum, oeffentlich, auftrag: id = neuerName() } = entwurf
  return {
    id,
    reihe: VIDEOS,
    ruf: {
      weg: '/me/kurzvideos',
      datei: { uri, name: 'video.mp4', typ: 'video/mp4' },
      felder: { text: text.trim(), raum, oeffentlich, versand: id },
    },
    bild: entwurf,
    fundort: { weg: '/me/kurzvideos', wie: {} },
    mitAntwort: true,
  }
}
