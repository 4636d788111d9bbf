import { useState } from 'react'
import { webseiteOeffnen } from '@/platform/app/webseite'
import { t } from '@/shell/texte'

/** Opens addresses that a business has written: nothing else may come of a tap than a page. */
export function useOeffnen() {
  const [fehler, setFehler] = useState('')
  async function oeffnen(adresse: string) {
    setFehler('')
    try {
      if (!/^https?:\/\//i.test(adresse)) throw new Error()
      await webseiteOeffnen(adresse)
    } catch (grund) {
      setFehler((grund as Error).message || t('abu.link', 'Dieser Link lässt sich nicht öffnen.'))
    }
  }
  return { oeffnen, fehler }
}
