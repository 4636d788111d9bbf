import { useIsFocused } from 'expo-router'
import { useCallback, useRef, useState } from 'react'
import { eingangLesen, POSTEINGANG } from '@/chats/zeile/eingang'
import type { Posteingang } from '@/chats/zeile/typen'
import type { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { chatsZahlSetzen } from '@/shell/leiste/chatsZahl'

const TAKT_MS = 20_000
/** Beside an open talk, as often as that one. */
const DANEBEN_MS = 5000
/** Before the first load. */
export const LEER: Posteingang = eingangLesen(null)

/** The inbox, kept fresh while its screen has the focus, and what the screen has to tell the member. */
export function usePosteingang(daneben = false) {
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [dank, setDank] = useState('')
  const letzter = useRef(0)

  const stand = useDaten<Posteingang>(POSTEINGANG, {
    alle: useIsFocused() ? (daneben ? DANEBEN_MS : TAKT_MS) : undefined,
    laden: async () => {
      const lauf = ++letzter.current
      const neu = eingangLesen(await api(daneben ? `${POSTEINGANG}?daneben=1` : POSTEINGANG))
      // Only the load begun last may speak.
      if (lauf === letzter.current) {
        chatsZahlSetzen(neu.ungelesen)
        setFehler('')
        setDank('')
      }
      return neu
    },
  })
  const { daten, neuLaden, fehler: ladefehler } = stand

  /**
   * Something that the member does to the inbox, which then loads. It answers with thanks to show, which come
   * after the list, as that would wipe them, or with undefined when the member let it be.
   */
  const tun = useCallback(
    (aktion: () => Promise<string | undefined>) =>
      tu(async () => {
        const danke = await aktion().catch(async (fehler: ApiFehler) => {
          // Somebody took it back meanwhile: the list shows so at once.
          if (fehler.status === 404) await neuLaden()
          throw fehler
        })
        if (danke === undefined) return
        await neuLaden()
        setDank(danke)
      }),
    [tu, neuLaden],
  )

  const eingang = daten ?? (ladefehler ? LEER : undefined)
  return { eingang, neuLaden, ladefehler, tun, laeuft, fehler, dank }
}
