import { useEffect, useState, useSyncExternalStore } from 'react'
import { useKonto } from '@/shell/KontoProvider'
import { type Entwuerfe, mitVorschlag } from './entwurf'

/**
 * By account and chat. They outlive the chat's screen: a member comes back to what they had begun, and a send
 * may fail only after they have left.
 */
const ablagen = new Map<string, { alle: Entwuerfe }>()
const hoerer = new Set<() => void>()

function hoeren(melden: () => void) {
  hoerer.add(melden)
  return () => {
    hoerer.delete(melden)
  }
}

/** The drafts of a chat; `vorschlag`, a text that the way there brought along, becomes one of them. */
export function useEntwuerfe(chat: string, vorschlag: string) {
  const wo = `${useKonto().token} ${chat}`
  const [ablage] = useState(() => {
    const bisher = ablagen.get(wo) ?? { alle: [] }
    bisher.alle = mitVorschlag(bisher.alle, vorschlag)
    return bisher
  })
  // A request that becomes a chat takes its drafts along.
  useEffect(() => {
    ablagen.set(wo, ablage)
  }, [wo, ablage])

  return {
    entwuerfe: useSyncExternalStore(hoeren, () => ablage.alle),
    /** Newer than the last draw's. */
    jetzt: () => ablage.alle,
    aendern(neu: (alle: Entwuerfe) => Entwuerfe) {
      ablage.alle = neu(ablage.alle)
      for (const melden of hoerer) melden()
    },
  }
}
