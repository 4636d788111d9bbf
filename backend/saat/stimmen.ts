import { openAsBlob } from 'node:fs'
import { join } from 'node:path'
import type { Abschrift } from '../../src/media/typen'
import { eintrag } from '../../src/shell/eintrag'
import { schreiben } from '../chats/nachricht'
import type { Zustand } from '../zustand'

/** What the demo members have said, by the name of its file. */
export const STIMMEN: Record<string, { chat: string; von: string; dauer: number; abschrift: Abschrift }> = {
  'stimme-brunnen': {
    chat: 'lea-mia',
    von: 'mia',
    dauer: 8.2,
    abschrift: {
      text: 'Hoi Lea! Ich bin schon beim Brunnen. Soll ich dir einen Kaffee mitnehmen? Mit viel Milch, wie immer. Bis gleich!',
      kurz: 'Mia ist beim Brunnen und fragt, ob du einen Kaffee möchtest.',
    },
  },
}

/** Their voices come with the program, and become no files of the state. */
export const demostimme = async (name: string): Promise<Blob | undefined> =>
  eintrag(STIMMEN, name) && openAsBlob(join(__dirname, 'stimmen', `${name}.mp3`))

/** Each follows on the last words of its chat. */
export function demostimmen(zustand: Zustand): void {
  for (const [id, { chat, von, dauer }] of Object.entries(STIMMEN)) {
    const hier = zustand.chats.chats[chat]
    if (!hier) continue
    const at = (hier.nachrichten.at(-1)?.at ?? hier.seit) + 60_000
    const medium = { id, art: 'sprache', geprueftAm: at } as const
    const nachricht = schreiben(zustand, hier, von, { at, medium }).id
    zustand.media.medien[id] = {
      ...{ id, von, chat, nachricht, at, dauer, art: 'sprache', width: 0, height: 0 },
      ...{ befund: {}, dateien: { ganz: id }, gesehen: {}, aufgedeckt: {} },
    }
  }
}
