import { moeglich, type Tat } from '@/chats/auswahl/moeglich'
import type { Nachricht } from '@/chats/typen'
import { type Frage, fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'

/** What a tap on a message of a room offers: the member's choice, or undefined when they let it be. */
export async function nachrichtMenue(nachricht: Nachricht): Promise<Tat | undefined> {
  const { von_mir, name = '', geloescht } = nachricht
  if (geloescht) return undefined
  const antwort = await fragen({
    titel: von_mir ? t('gc.du', 'Du') : name,
    knoepfe: [...wahlen(nachricht), { wahl: 'zu', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' }],
  })
  return antwort && antwort.wahl !== 'zu' ? antwort.wahl : undefined
}

export function wahlen(nachricht: Nachricht): Frage<Tat | 'zu'>['knoepfe'] {
  const taten = moeglich([nachricht], true)
  return [
    { wahl: 'antworten', titel: t('gc.antworten', 'Antworten'), art: 'leise' },
    ...(taten.includes('bearbeiten')
      ? [{ wahl: 'bearbeiten', titel: t('gc.bearbeiten', 'Bearbeiten'), art: 'leise' } as const]
      : []),
    nachricht.von_mir
      ? { wahl: 'loeschen', titel: t('gc.loeschen_alle', 'Für alle löschen'), art: 'gefahr' }
      : { wahl: 'melden', titel: t('ent.melden', 'Melden'), art: 'gefahr' },
  ]
}
