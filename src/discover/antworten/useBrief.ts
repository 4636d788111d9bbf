import { useState } from 'react'
import { useTun } from '@/shell/daten/useTun'
import { useKonto } from '@/shell/konto/KontoProvider'

interface Brief {
  /** Whom, or what of theirs, it is for. */
  an: string
  senden: (text: string) => Promise<void>
  onZu: () => void
}

/** By who writes and whom it is for, what is being written: it waits until it was sent, and nobody else gets it. */
const entwuerfe = new Map<string, string>()

export function useBrief({ an, senden, onZu }: Brief) {
  const { token } = useKonto()
  const { tu, laeuft, fehler } = useTun()
  const fach = `${token} ${an}`
  const [text, setText] = useState(entwuerfe.get(fach) ?? '')

  function schreiben(neu: string) {
    entwuerfe.set(fach, neu)
    setText(neu)
  }

  const abschicken = () =>
    tu(async () => {
      await senden(text.trim())
      entwuerfe.delete(fach)
      onZu()
    })

  return { text, schreiben, abschicken, laeuft, fehler }
}
