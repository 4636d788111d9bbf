import type { CodeArt } from '../../src/promoter/typen'

export interface PromoterZustand {
  /** The member that each code belongs to. */
  codes: Record<CodeArt, Record<string, string>>
  /** When strangers looked for an inviter: by the hash of their address. */
  suchen: Record<string, number[]>
}
