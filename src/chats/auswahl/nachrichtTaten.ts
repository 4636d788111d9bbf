import { ablageSchreiben } from '@/platform/ablage'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { sprache, t } from '@/shell/texte'
import type { Fixiert, Nachricht, NachrichtInfo } from '../typen'
import type { useVerlauf } from '../useVerlauf'
import { kopie } from './kopie'
import { alleMarkiert } from './moeglich'

interface Chat extends Pick<ReturnType<typeof useVerlauf>, 'verlaufAendern' | 'nachrichtAendern'> {
  /** The other person, as a copied talk names them. */
  name: string
  /** Shows a failure; the empty text takes the last one away. */
  melden: (fehler: string) => void
}

/** What a member can do with the messages of a chat. */
export function nachrichtTaten({ name, verlaufAendern, nachrichtAendern, melden }: Chat) {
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

  /** Changes a message on the back end, which answers with what is new in it. */
  async function aendern({ id }: Nachricht, was: string, wie: object): Promise<void> {
    const neu = await api<Partial<Nachricht>>(pfad`/me/nachrichten/${id}/${was}`, 'POST', wie)
    await nachrichtAendern(id, (nachricht) => ({ ...nachricht, ...neu }))
  }

  return {
    reagieren: (nachricht: Nachricht, emoji: string) =>
      einmal(`reagieren ${nachricht.id}`, () => aendern(nachricht, 'reaktion', { emoji })),

    /** One after the other, as a long selection would otherwise hold up all else. */
    markieren: (nachrichten: readonly Nachricht[]) =>
      einmal(`markieren ${nachrichten.map(({ id }) => id)}`, async () => {
        const an = !alleMarkiert(nachrichten)
        for (const nachricht of nachrichten) {
          if (!nachricht.geloescht) await aendern(nachricht, 'markieren', { an }).catch(zeigen)
        }
      }),

    loeschen: ({ id }: Nachricht, fuer: 'mich' | 'alle') =>
      einmal(`loeschen ${id}`, async () => {
        await api(pfad`/me/nachrichten/${id}?fuer=${fuer}`, 'DELETE')
        await verlaufAendern(({ nachrichten, fixiert }) => ({
          nachrichten: nachrichten.flatMap((eine) => {
            if (eine.id !== id) return eine
            return fuer === 'alle' ? geloescht(eine) : []
          }),
          fixiert: fixiert?.filter((einer) => einer.id !== id),
        }))
      }),

    /** Answers whether it is done. */
    fixieren: ({ id }: Pick<Nachricht, 'id'>, an: boolean) =>
      einmal(`fixieren ${id}`, async () => {
        const weg = pfad`/me/nachrichten/${id}/fixieren`
        const { fixiert_liste: fixiert = [] } = await api<{ fixiert_liste?: Fixiert[] }>(weg, 'POST', { an })
        await verlaufAendern(() => ({ fixiert }))
        return true
      }),

    uebersetzen: ({ id, text: worte }: Nachricht) =>
      einmal(`uebersetzen ${id}`, async () => {
        const ziel = sprache
        const weg = pfad`/me/nachrichten/${id}/uebersetzen`
        const { text } = await api<{ text: string }>(weg, 'POST', { ziel }).catch(ohneEinwilligung)
        await nachrichtAendern(id, (jetzt) =>
          // Its author may have changed the words meanwhile.
          jetzt.text === worte
            ? { ...jetzt, uebersetzungen: { ...jetzt.uebersetzungen, [ziel]: text } }
            : jetzt,
        )
      }),

    info: ({ id }: Nachricht) =>
      einmal(`info ${id}`, () => api<NachrichtInfo>(pfad`/me/nachrichten/${id}/info`)),

    kopieren: (nachrichten: readonly Nachricht[]) =>
      einmal('kopieren', async () => {
        try {
          await ablageSchreiben(kopie(nachrichten, name))
        } catch {
          throw new Error(t('gc.kopieren_app_nicht', 'Kopieren hat nicht geklappt.'))
        }
      }),
  }
}

/** What stays of a message that is deleted for both. */
const geloescht = ({ id, at, von_mir, antwort }: Nachricht): Nachricht => ({
  id,
  at,
  von_mir,
  antwort,
  text: '',
  geloescht: true,
})

function ohneEinwilligung(fehler: Error): never {
  if (!(fehler instanceof ApiFehler) || fehler.status !== 403) throw fehler
  throw new Error(
    t('js.uebersetzen_ki', 'Übersetzen braucht die KI-Einwilligung — im Profil bei „Gespräch mit PIMO“.'),
  )
}
