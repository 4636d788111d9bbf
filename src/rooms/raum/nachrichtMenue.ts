import { moeglich, type Tat } from '@/chats/auswahl/moeglich'
import type { Nachricht } from '@/chats/typen'
import { type Frage, fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'

/** What a tap on a message of a room offers: the member's choice, or undefined when they let it be. */
export async function nachrichtMenue(
  nachricht: Nachricht,
  darfSchreiben: boolean,
): Promise<Wahl | undefined> {
  const { von_mir, name = '', geloescht, anonym } = nachricht
  if (geloescht) return undefined
  const antwort = await fragen({
    titel: von_mir ? t('gc.du', 'Du') : name,
    text:
      anonym && !von_mir
        ? t(
            'ui.anonym_hinweis',
            'Schreibt anonym — Direkt schreiben geht erst, wenn die Person sich mit Profil zeigt.',
          )
        : undefined,
    knoepfe: [
      ...wahlen(nachricht, darfSchreiben),
      { wahl: 'zu', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
    ],
  })
  return antwort && antwort.wahl !== 'zu' ? antwort.wahl : undefined
}

type Wahl = Tat | 'direkt'

function wahlen(nachricht: Nachricht, darfSchreiben: boolean): Frage<Wahl | 'zu'>['knoepfe'] {
  const taten = moeglich([nachricht], darfSchreiben)
  return [
    ...(taten.includes('antworten')
      ? [{ wahl: 'antworten', titel: t('gc.antworten', 'Antworten'), art: 'leise' } as const]
      : []),
    ...(taten.includes('bearbeiten')
      ? [{ wahl: 'bearbeiten', titel: t('gc.bearbeiten', 'Bearbeiten'), art: 'leise' } as const]
      : []),
    ...(!nachricht.von_mir && nachricht.wer
      ? [{ wahl: 'direkt', titel: t('ui.direkt_schreiben', 'Direkt schreiben'), art: 'leise' } as const]
      : []),
    nachricht.von_mir
      ? { wahl: 'loeschen', titel: t('gc.loeschen_alle', 'Für alle löschen'), art: 'gefahr' }
      : { wahl: 'melden', titel: t('ent.melden', 'Melden'), art: 'gefahr' },
  ]
}
