import { useState } from 'react'
import { useTun } from '@/shell/daten/useTun'

interface Brief {
  /** Whom, or what of theirs, it is for. */
  an: string
  senden: (text: string) => Promise<void>
  onZu: () => void
}

/** By whom it is for, what is being written: it waits until it was sent, and nobody else gets it. */
const entwuerfe = new Map<string, string>()

export function useBrief({ an, senden, onZu }: Brief) {
  const { tu, laeuft, fehler } = useTun()
  const [text, setText] = useState(entwuerfe.get(an) ?? '')

  function schreiben(neu: string) {
    entwuerfe.set(an, neu)
    setText(neu)
  }

  const abschicken = () =>
    tu(async () => {
      await senden(text.trim())
      entwuerfe.delete(an)
      onZu()
    })

  return { text, schreiben, abschicken, laeuft, fehler }
}
