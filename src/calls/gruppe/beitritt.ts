import { router } from 'expo-router'
import { anrufMoeglich } from '@/platform/anruf/medien'

/** How the member joins. */
export interface Beitritt {
  /** With the camera on. */
  video: boolean
  /** The name of the group that talks, where it is one. */
  gruppe?: string
}

/** By ids in letters, as an address names them: a back end may count its calls. */
const gewollte = new Map<string, Beitritt>()

/**
 * Opens a call of several and joins it. That is kept in memory alone: an address, which others can write too, leads to
 * the question whether the member wants to.
 */
export function gruppenanrufBeitreten(id: string, wie: Beitritt, oeffnen = router.push): void {
  if (anrufMoeglich()) gewollte.set(String(id), wie)
  oeffnen({ pathname: '/gruppenanruf', params: { id } })
}

export const gewollterBeitritt = (id: string): Beitritt | undefined => gewollte.get(id)

/** Once the member has left, no way back leads into the call. */
export const beitrittVergessen = (id: string): void => void gewollte.delete(id)
