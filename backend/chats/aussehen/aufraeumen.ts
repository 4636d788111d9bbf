import { nurLesen } from '../../lager/beobachten'
import type { Dateien } from '../../lager/lager'
import { geaendert, nachsehen } from '../../lager/nachsehen'
import type { Zustand } from '../../zustand'

/** The key of a group's says that it is one. */
const chatVon = (schluessel: string): string => schluessel.replace(/^g:/, '')

const aussehenNachsehen = nachsehen(
  ({ aussehen }: Zustand) => aussehen,
  ({ chats }) => Object.keys(chats).map(chatVon),
  geaendert(({ chats }) => chats.chats),
)

/** What a member has chosen for a chat goes with it, or on to the chat that it has become. */
export function aufraeumen(zustand: Zustand, dateien: Dateien): void {
  const { aussehen, chats } = zustand
  const [alle, nachfolger] = [nurLesen(chats.chats), nurLesen(chats.nachfolger)]
  aussehenNachsehen(zustand, (wer, meins) => {
    for (const [schluessel, wahl] of Object.entries(meins.chats)) {
      const id = chatVon(schluessel)
      const chat = alle[id]
      if (chat?.leute.includes(wer) && !(chat.ruht && chat.je[wer]?.weg)) continue
      const gewaehlt = aussehen[wer]?.chats ?? {}
      const weiter = nachfolger[id]
      if (weiter && !gewaehlt[weiter]) gewaehlt[weiter] = wahl
      else if (wahl.foto) dateien.loeschen(wahl.foto.datei)
      delete gewaehlt[schluessel]
    }
  })
}
