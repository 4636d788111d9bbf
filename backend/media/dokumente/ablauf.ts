import { MEDIEN_TAGE } from '../../../src/media/grenzen'
import { beilageGeaendert, nachrichtMit } from '../../chats/beilagen/beilageGeaendert'
import { nurLesen } from '../../lager/beobachten'
import type { Dateien } from '../../lager/lager'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'

const ZEIT_MS = MEDIEN_TAGE * 24 * 3600_000

/** Deletes the documents that have had their time, and those that no message shows any more. */
export function dokumenteAblaufen(zustand: Zustand, dateien: Dateien): void {
  const { dokumente } = zustand.media
  for (const [id, { chat, at, datei }] of Object.entries(nurLesen(dokumente))) {
    const verwaist = !nachrichtMit(zustand, chat, id)
    if (!verwaist && (!datei || jetzt() < at + ZEIT_MS)) continue
    if (datei) dateien.loeschen(datei)
    const bleibt = dokumente[id]
    if (verwaist || !bleibt) delete dokumente[id]
    else {
      bleibt.datei = ''
      beilageGeaendert(zustand, chat, id)
    }
  }
}
