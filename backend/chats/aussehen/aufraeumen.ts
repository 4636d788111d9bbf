import { nurLesen } from '../../lager/beobachten'
import type { Dateien } from '../../lager/lager'
import type { Zustand } from '../../zustand'

/** What a member has chosen for a chat goes with it, or on to the chat that it has become. */
export function aufraeumen({ aussehen, chats }: Zustand, dateien: Dateien): void {
  const [alle, nachfolger] = [nurLesen(chats.chats), nurLesen(chats.nachfolger)]
  for (const [wer, meins] of Object.entries(nurLesen(aussehen))) {
    for (const [schluessel, wahl] of Object.entries(meins.chats)) {
      const id = schluessel.replace(/^g:/, '')
      const chat = alle[id]
      if (chat?.leute.includes(wer) && !(chat.ruht && chat.je[wer]?.weg)) continue
      const gewaehlt = aussehen[wer]?.chats ?? {}
      const weiter = nachfolger[id]
      if (weiter && !gewaehlt[weiter]) gewaehlt[weiter] = wahl
      else if (wahl.foto) dateien.loeschen(wahl.foto.datei)
      delete gewaehlt[schluessel]
    }
  }
}
