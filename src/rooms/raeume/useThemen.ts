import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import type { BioAktuell, Kundenraeume, RaumchatZeile, Themenantwort, Themenraeume } from '../typen'
import type { Zusage } from './zusagen'

/** The topics with their chats and new questions, and what a member does with them. */
export function useThemen() {
  const satz = useDaten<Themenraeume>('/me/raeume')
  const chats = useDaten<{ chats?: RaumchatZeile[] }>('/me/raumchats')
  const neues = useDaten<BioAktuell>('/me/bio-aktuell')
  const runden = useDaten<Kundenraeume>(useFunktionen().an('kunden_raeume') ? '/me/kunden-raeume' : null)
  const { stand, aendern, fehler } = useAendern(satz)
  const neue = useAendern(neues)

  /** What is ticked shows once it is saved: a protected room must not seem open before. */
  async function speichern(weg: string, was: object): Promise<boolean> {
    const gut = await aendern(async () => {
      await api(weg, 'PUT', was)
      return api<Themenraeume>('/me/raeume')
    })
    if (gut) await Promise.all([chats, neues, runden].map(({ weg, neuLaden }) => weg && neuLaden()))
    return gut
  }

  return {
    satz,
    stand,
    chats: chats.daten?.chats ?? [],
    neues: neue.stand,
    /** The rooms that members have opened. */
    runden: runden.daten,
    fehler: fehler || neue.fehler,
    setzen(raum: string, aktiv: boolean, zugesagt: readonly Zusage[] = []) {
      const zusagen = Object.fromEntries(zugesagt.map((eine) => [eine, true]))
      return speichern('/me/raeume', { raum, aktiv, tags: stand?.raeume[raum]?.tags ?? [], ...zusagen })
    },
    antworten: (raum: string, antworten: Record<string, Themenantwort | null>) =>
      speichern('/me/raeume/antworten', { raum, antworten }),
    interessenZeigen: (an: boolean) =>
      aendern(
        async (bisher) => ({
          ...bisher,
          interessen_zeigen: an,
          ...(await api<Partial<Themenraeume>>('/me/interessen-zeigen', 'PUT', { an })),
        }),
        (bisher) => ({ ...bisher, interessen_zeigen: an }),
      ),
    passt: (raum: string) => neue.aendern(() => api('/me/bio-aktuell/passt', 'POST', { raum })),
  }
}
