import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { t } from '@/shell/texte'
import type { PartnerAnfrage, PartnerBuchung } from './typen'
import { useVorgangstaten } from './useVorgangstaten'

interface Vorgaenge {
  buchungen: PartnerBuchung[]
  anfragen: PartnerAnfrage[]
}

/** Both lists come together, so that they never tell of different moments. */
export async function vorgaengeLaden(): Promise<Vorgaenge> {
  try {
    const [{ buchungen = [] }, { anfragen = [] }] = await Promise.all([
      api<Partial<Vorgaenge>>('/me/partner-buchungen'),
      api<Partial<Vorgaenge>>('/me/partner-anfragen'),
    ])
    return { buchungen, anfragen }
  } catch (fehler) {
    if (!(fehler instanceof ApiFehler) || fehler.status !== 404) throw fehler
    throw new ApiFehler(404, t('abu.noch_nicht', 'Diese Funktion gibt es für dein Konto noch nicht.'))
  }
}

/** What the member has booked and asked for at businesses, and what they can do about it. */
export function useVorgaenge(danach?: () => Promise<unknown>) {
  const satz = useDaten<Vorgaenge>('/me/partner-buchungen', { laden: vorgaengeLaden })
  return { satz, ...useVorgangstaten(() => Promise.all([satz.neuLaden(), danach?.()])) }
}
