import { useIsFocused } from 'expo-router'
import { useCallback, useRef, useState } from 'react'
import { api } from '@/shell/api'
import { chatsZahlSetzen } from '@/shell/chatsZahl'
import { useDaten } from '@/shell/useDaten'
import { useTun } from '@/shell/useTun'
import type { Posteingang } from './typen'

const WEG = '/me/posteingang'
const TAKT_MS = 20_000
const LEER: Posteingang = { chats: [], anfragen: [], ungelesen: 0, ungelesen_je: {} }

/** The inbox, kept fresh while its screen has the focus, and what the screen has to tell the member. */
export function usePosteingang() {
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [dank, setDank] = useState('')
  const letzter = useRef(0)

  const { daten, neuLaden } = useDaten<Posteingang>(WEG, {
    alle: useIsFocused() ? TAKT_MS : undefined,
    laden: async (bisher) => {
      const lauf = ++letzter.current
      // Only the load begun last may speak.
      const gilt = () => lauf === letzter.current
      try {
        const neu = await api<Posteingang>(WEG)
        if (gilt()) {
          chatsZahlSetzen(neu.ungelesen)
          setFehler('')
          setDank('')
        }
        return neu
      } catch (grund) {
        if (gilt()) setFehler((grund as Error).message)
        return bisher ?? LEER
      }
    },
  })

  /**
   * Something that the member does to the inbox, which then loads. It answers with thanks to show, which come
   * after the list, as that would wipe them, or with undefined when the member let it be.
   */
  const tun = useCallback(
    (aktion: () => Promise<string | undefined>) =>
      tu(async () => {
        const danke = await aktion()
        if (danke === undefined) return
        await neuLaden()
        setDank(danke)
      }),
    [tu, neuLaden],
  )

  return { eingang: daten, neuLaden, tun, laeuft, fehler, dank }
}
