import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import type { GruppeAnrufInfo } from '../typen'
import { beginnen } from '../verbindung/zustellen'
import { gruppenanrufBeitreten } from './beitritt'

const ALLE_MS = 8000

/** The call that runs in a group, for whoever is not in it; and the way to begin one where none does. */
export function useGruppeRufen(gruppe: string | undefined, name: string, melden: (fehler: string) => void) {
  const weg = gruppe === undefined ? null : pfad`/me/gratis-chat/gruppen/${gruppe}/anruf`
  const { daten, fehler } = useDaten<GruppeAnrufInfo>(weg, { alle: ALLE_MS })
  const { tu } = useTun(melden)
  // Out of reach neither a call nor a button would lead anywhere.
  const info = fehler ? undefined : daten
  return {
    laeuft: info?.laeuft?.mein_status === 'drin' ? undefined : info?.laeuft,
    rufen:
      info && !info.laeuft && gruppe !== undefined
        ? (video: boolean) => void tu(() => gruppeRufen(gruppe, name, video))
        : undefined,
  }
}

/** Lets it ring for all who belong to the group, and joins. */
export async function gruppeRufen(id: string, gruppe: string, video: boolean): Promise<void> {
  const anruf = await beginnen<{ id: string }>(pfad`/me/gratis-chat/gruppen/${id}/anruf`, { video }, true)
  gruppenanrufBeitreten(anruf.id, { video, gruppe })
}
