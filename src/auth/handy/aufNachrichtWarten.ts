import { voruebergehend } from '@/shell/daten/voruebergehend'
import { t } from '@/shell/texte'

const FRIST_MS = 600_000

interface Auftrag<T> {
  /** Asks the back end whether the person's WhatsApp message has arrived. */
  fragen: () => Promise<T>
  /** Milliseconds between an answer and the next question. */
  pause: number
  bestaetigt: (antwort: T) => void
  gescheitert: (grund: string) => void
}

/**
 * Asks again and again, one question at a time, and tells once how it ended. A lost question ends nothing: behind
 * WhatsApp the line is often gone for a moment. After the returned function is called it tells nothing more, whatever
 * answer is still on its way.
 */
export function aufNachrichtWarten<T extends { stand: string }>(auftrag: Auftrag<T>): () => void {
  const { fragen, pause, bestaetigt, gescheitert } = auftrag
  const frist = Date.now() + FRIST_MS
  let vorbei = false
  let uhr = setTimeout(runde, pause)

  async function runde() {
    try {
      const antwort = await fragen()
      if (vorbei) return
      if (antwort.stand === 'bestaetigt') bestaetigt(antwort)
      else if (antwort.stand !== 'offen' || !weiter())
        gescheitert(t('wa.abgelaufen', 'Die Zeit ist abgelaufen — bitte nochmals beginnen.'))
    } catch (grund) {
      if (!vorbei && !(voruebergehend(grund) && weiter())) gescheitert((grund as Error).message)
    }
  }

  function weiter(): boolean {
    if (Date.now() >= frist) return false
    uhr = setTimeout(runde, pause)
    return true
  }

  return () => {
    vorbei = true
    clearTimeout(uhr)
  }
}
