import { useRef, useState } from 'react'
import { api } from '@/shell/daten/api'
import { nacheinander } from '@/shell/daten/senden/nacheinander'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useKontoseite } from './kontoseite'

interface Wahl<W> {
  /** As the account has it. */
  stand: W
  weg: string
  feld: string
  /** Once it is saved. */
  danach?: (wert: W) => Promise<void>
}

/** One value of the account out of several: shown as chosen at once; of quick choices the last counts. */
export function useKontowahl<W extends string>({ stand, weg, feld, danach }: Wahl<W>) {
  const { laden } = useKonto()
  const { melden } = useKontoseite()
  const [wunsch, setWunsch] = useState<W>()
  const zuletzt = useRef<W>(undefined)

  async function waehlen(wert: W) {
    const ueberholt = () => zuletzt.current !== wert
    zuletzt.current = wert
    setWunsch(wert)
    melden('')
    try {
      await nacheinander(weg, async () => {
        if (!ueberholt()) await api(weg, 'PUT', { [feld]: wert })
      })
      if (ueberholt()) return
      await danach?.(wert)
      await laden()
    } catch (grund) {
      if (ueberholt()) return
      melden((grund as Error).message)
      // The choice before this one may have been saved.
      laden()
    } finally {
      if (!ueberholt()) setWunsch(undefined)
    }
  }

  return { gewaehlt: wunsch ?? stand, waehlen }
}
