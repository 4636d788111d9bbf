import { useState } from 'react'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import type { Freundschaften, Vorschlaege } from '../typen'
import { nichtVorschlagen } from './freundTaten'

/** Changes something on the back end; what it answers with is said as thanks. */
export type Tun = (tat: () => Promise<unknown>, dank?: string) => void

/** The member's friends and who may become one. All changes go one after the other, and show once they are in. */
export function useFreunde() {
  const satz = useDaten<Freundschaften>('/me/freundschaften')
  const vorschlaege = useDaten<Vorschlaege>('/me/freundschaften/vorschlaege')
  const { tu, laeuft, fehler } = useTun()
  const [dank, setDank] = useState('')

  const tun: Tun = (tat, danke = '') =>
    void tu(async () => {
      setDank('')
      await tat()
      await Promise.all([satz.neuLaden(), vorschlaege.neuLaden()])
      setDank(danke)
    })

  /** Gone at once, whatever the next load brings. */
  const ausblenden = (user: string) =>
    tun(async () => {
      await nichtVorschlagen(user)
      await vorschlaege.ersetzen(
        (bisher) => bisher && { vorschlaege: bisher.vorschlaege?.filter(({ user_id }) => user_id !== user) },
      )
    })

  return {
    satz,
    ausblenden,
    vorschlaege: vorschlaege.daten?.vorschlaege ?? [],
    tun,
    tu,
    laeuft,
    fehler,
    dank,
    setDank,
  }
}
