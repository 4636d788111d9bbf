import type { EinladerTreffer } from './typen'

interface Props {
  /** An inviter was chosen, or the person said that nobody invited them. */
  onFertig: (gewaehlt: boolean, einlader?: EinladerTreffer) => void
  /** Whether the question still waits for an answer. */
  onOffen?: (offen: boolean) => void
  /** Looks for people of this country. */
  land?: string
  /** A signed-in member names the inviter later: what this device remembers stays as it is. */
  angemeldet?: boolean
}

export function EinladerFrage(_: Props) {
  return null
}
