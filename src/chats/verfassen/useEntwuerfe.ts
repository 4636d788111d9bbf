import { useEffect, useState, useSyncExternalStore } from 'react'
import { hoererkreis } from '@/shell/daten/hoererkreis'
import { useKonto } from '@/shell/konto/KontoProvider'
import type { Nachricht } from '../typen'
import { type Entwuerfe, mitVorschlag, nichtAngekommen } from './entwurf'

/**
 * By account and chat. They outlive the chat's screen: a member comes back to what they had begun, and a send
 * may fail only after they have left.
 */
const ablagen = new Map<string, { alle: Entwuerfe }>()
const { hoeren, melden } = hoererkreis()

/** The drafts of a chat; `vorschlag`, a text that the way there brought along, becomes one of them. */
export function useEntwuerfe(chat: string, vorschlag: string, nachrichten?: readonly Nachricht[]) {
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

  const jetzt = () => nichtAngekommen(ablage.alle, nachrichten)
  return {
    entwuerfe: nichtAngekommen(
      useSyncExternalStore(hoeren, () => ablage.alle),
      nachrichten,
    ),
    /** Newer than the last draw's. */
    jetzt,
    aendern(neu: (alle: Entwuerfe) => Entwuerfe) {
      ablage.alle = neu(jetzt())
      melden()
    },
  }
}
