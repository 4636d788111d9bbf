import { router } from 'expo-router'
import { useCallback, useEffect, useRef, useSyncExternalStore } from 'react'
import {
  ausShareIntent,
  teilenBeobachten,
  teilenHolen,
  teilenMerken,
  teilenVergessen,
} from '@/chats/teilen/geteilt'
import type { TeilenInhalt } from '@/chats/teilen/typen'
import { useEmpfang } from '@/platform/teilen/empfang'
import { useKonto } from '@/shell/konto/KontoProvider'
import { darfTeilen } from './darfTeilen'

/** Takes what other apps share into this one, and opens the screen for it, once, as soon as the member may use it. */
export function TeilenEmpfang({ segment }: { segment?: string }) {
  const { token, me } = useKonto()
  const inhalt = useSyncExternalStore(teilenBeobachten, teilenHolen)
  const gezeigt = useRef<TeilenInhalt>(null)

  useEmpfang(
    useCallback((uebergeben) => {
      const neu = ausShareIntent(uebergeben)
      if (neu) teilenMerken(neu)
    }, []),
  )

  // What nobody has opened before a sign-out is not for whoever signs in next.
  const vorher = useRef(token)
  useEffect(() => {
    if (vorher.current && !token) teilenVergessen(teilenHolen())
    vorher.current = token
  }, [token])

  const offen = darfTeilen(token, me, segment)
  useEffect(() => {
    if (!inhalt || !offen || gezeigt.current === inhalt) return
    gezeigt.current = inhalt
    router.push('/teilen')
  }, [inhalt, offen])
  return null
}
