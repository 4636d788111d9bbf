import { t } from '@/shell/texte'
import { genannte, kartenVon, type Planentwurf } from './entwurf'
import type { Planvorschlag } from './typen'

/** What the member's yes sets going, as the plan stands now. */
export function zusage(plan: Planvorschlag, entwurf: Planentwurf): string {
  const { partner_id, slot_id, weg, personen: n, freunde } = entwurf
  const betrieb = kartenVon(plan, 'partner').find((einer) => einer.partner_id === partner_id)?.name ?? ''
  const namen = kartenVon(plan, 'freunde')
    .flatMap(genannte)
    .filter(({ user_id }) => freunde.includes(user_id))
    .map(({ name }) => name)
  const dort = () => {
    if (weg === 'ohne') return t('planer.z_ohne', 'Ich lege das Erlebnis an.')
    if (slot_id) return t('planer.z_buchen', 'Ich reserviere für {n} bei {betrieb}.', { n, betrieb })
    return weg === 'link'
      ? t('planer.z_link', 'Den Platz bei {betrieb} buchst du danach selbst.', { betrieb })
      : t('planer.z_anfrage', 'Ich frage bei {betrieb} für {n} an.', { n, betrieb })
  }
  return [
    dort(),
    namen.length > 0 && t('planer.z_einladen', 'Ich lade {namen} ein.', { namen: namen.join(', ') }),
  ]
    .filter(Boolean)
    .join(' ')
}
