import { t } from '../../texte'
import { adresse } from '../adresse'
import { leitung } from '../leitung'
import { type Antwort, keineVerbindung } from './senden'

/** So long a line may be silent before the upload counts as lost: a phone may never tell of its end. */
const STILLE_MS = 60_000

interface Upload {
  method: string
  headers: Record<string, string>
  fortschritt?: (anteil: number) => void
  /** Whoever can end it has a patience of their own. */
  abbruch?: AbortSignal
}

// Not by fetch: on a phone it can't send a file by its address, and nowhere does it tell of progress.
export function hochladen(weg: string, form: FormData, wie: Upload): Promise<Antwort> {
  const { method, headers, fortschritt, abbruch } = wie
  return new Promise((fertig, gescheitert) => {
    const anfrage = new XMLHttpRequest()
    let uhr: ReturnType<typeof setTimeout> | undefined
    const lebt = () => {
      clearTimeout(uhr)
      if (!abbruch) uhr = setTimeout(() => anfrage.abort(), STILLE_MS)
    }
    anfrage.open(method, adresse(weg))
    for (const [name, wert] of Object.entries(headers)) anfrage.setRequestHeader(name, wert)
    anfrage.upload.onprogress = ({ total, loaded }) => {
      lebt()
      if (total > 0) fortschritt?.(Math.min(1, loaded / total))
    }
    anfrage.onprogress = lebt
    anfrage.onerror = () => {
      clearTimeout(uhr)
      leitung.steht(false)
      gescheitert(keineVerbindung(fortschritt ? '' : ` (${t('ui.netzwerk', 'Netzwerk')})`))
    }
    // Android tells of some lost connections in this way, although we set no limit.
    anfrage.ontimeout = anfrage.onerror
    anfrage.onabort = anfrage.onerror
    abbruch?.addEventListener('abort', () => anfrage.abort())
    anfrage.onload = () => {
      clearTimeout(uhr)
      fertig({
        status: anfrage.status,
        text: anfrage.responseText,
        kopf: (name) => anfrage.getResponseHeader(name),
      })
    }
    // An end before the beginning is told to nobody.
    if (abbruch?.aborted) return gescheitert(keineVerbindung())
    lebt()
    anfrage.send(form)
  })
}
