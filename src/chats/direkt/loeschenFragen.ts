import { fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import type { Fuer } from '../chatart'
import type { Nachricht } from '../typen'

/** Asks for whom the messages shall go; only one's own goes for both, and only by itself. */
export async function loeschenFragen(nachrichten: readonly Nachricht[]): Promise<Fuer | undefined> {
  const [erste] = nachrichten
  const n = nachrichten.length
  const fuerAlle = n === 1 && erste?.von_mir && !erste.geloescht
  const antwort = await fragen<Fuer | 'nein'>({
    titel:
      n > 1
        ? t('cw.loeschen_n', '{n} Nachrichten löschen?', { n })
        : t('ea.loeschen_frage', 'Diese Nachricht wirklich löschen?'),
    text: fuerAlle ? t('gc.loeschen_alle_t', 'Die Nachricht verschwindet bei euch beiden.') : undefined,
    knoepfe: [
      { wahl: 'mich', titel: t('gc.loeschen_mich', 'Für mich löschen'), art: 'gefahr' },
      ...(fuerAlle
        ? [{ wahl: 'alle', titel: t('gc.loeschen_alle', 'Für alle löschen'), art: 'gefahr' } as const]
        : []),
      { wahl: 'nein', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
    ],
  })
  return antwort && antwort.wahl !== 'nein' ? antwort.wahl : undefined
}
