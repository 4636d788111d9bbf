import { meldenWaehlen } from '@/shell/fragen/melden'
import { kopieren } from '@/shell/kopieren'
import { t } from '@/shell/texte'
import type { Chatart, Fuer } from '../chatart'
import type { Nachricht } from '../typen'
import { kopie } from './kopie'
import { alleMarkiert } from './moeglich'

/**
 * What a member can do with the messages of a chat. `melden` shows a failure; the empty text takes the last one
 * away.
 */
export function nachrichtTaten(art: Chatart, melden: (fehler: string) => void) {
  const unterwegs = new Set<string>()
  const zeigen = (fehler: Error) => melden(fehler.message)

  /** The same once more does nothing until the first is done: a second tap would take the reaction back. */
  async function einmal<T>(was: string, tun: () => Promise<T>): Promise<T | undefined> {
    if (unterwegs.has(was)) return undefined
    unterwegs.add(was)
    melden('')
    try {
      return await tun()
    } catch (fehler) {
      zeigen(fehler as Error)
      return undefined
    } finally {
      unterwegs.delete(was)
    }
  }

  return {
    reagieren: (nachricht: Nachricht, emoji: string) =>
      einmal(`reagieren ${nachricht.id}`, () => art.reagieren(nachricht, emoji)),

    /** One after the other, as a long selection would otherwise hold up all else. */
    markieren: (nachrichten: readonly Nachricht[]) =>
      einmal(`markieren ${nachrichten.map(({ id }) => id)}`, async () => {
        const an = !alleMarkiert(nachrichten)
        for (const nachricht of nachrichten) {
          if (!nachricht.geloescht) await art.markieren?.(nachricht, an).catch(zeigen)
        }
      }),

    loeschen: (nachricht: Nachricht, fuer: Fuer) =>
      einmal(`loeschen ${nachricht.id}`, async () => art.loeschen?.tun(nachricht, fuer)),

    /** Answers whether it is done. */
    fixieren: (nachricht: Pick<Nachricht, 'id'>, an: boolean) =>
      einmal(`fixieren ${nachricht.id}`, async () => {
        await art.fixieren?.(nachricht, an)
        return true
      }),

    uebersetzen: (nachricht: Nachricht) =>
      einmal(`uebersetzen ${nachricht.id}`, async () => art.uebersetzen?.(nachricht)),

    abschreiben: (nachricht: Nachricht) =>
      einmal(`abschreiben ${nachricht.id}`, async () => art.abschreiben?.(nachricht)),

    info: (nachricht: Nachricht) => einmal(`info ${nachricht.id}`, async () => art.info?.(nachricht)),

    /** Answers with thanks to show, if any. */
    async melden(nachricht: Nachricht) {
      const grund = await meldenWaehlen(t('ent.melden', 'Melden'))
      return grund && einmal(`melden ${nachricht.id}`, async () => art.melden?.(nachricht, grund))
    },

    kopieren: (nachrichten: readonly Nachricht[]) =>
      einmal('kopieren', () => kopieren(kopie(nachrichten, art.anderer))),
  }
}
