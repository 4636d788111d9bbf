import { t } from '@/shell/texte'
import type { Anfragenergebnis, Freundschaften, Freundschaftsstatus } from '../typen'
import type { Treffer } from './abgleichen'

const ist = (leute: readonly { user_id: string }[], { user_id }: Treffer) =>
  leute.some((einer) => einer.user_id === user_id)

/** What somebody found is to the member, also after it has changed elsewhere. */
export function statusIn(stand: Freundschaften | undefined, wer: Treffer): Freundschaftsstatus {
  if (!stand) return wer.status
  if (ist(stand.freunde, wer)) return 'freunde'
  if (ist(stand.gesendet, wer)) return 'angefragt'
  return ist(stand.anfragen, wer) ? 'an_mich' : 'keins'
}

export const hinzufuegbar = ({ status }: Pick<Treffer, 'status'>): boolean =>
  status === 'keins' || status === 'an_mich'

/** What is to be said after one or many were asked for friendship. */
export function anfragenDank(
  { ergebnis = {}, angefragt, begrenzt, max_pro_tag }: Anfragenergebnis,
  treffer: readonly Treffer[],
): string {
  const ausgang = Object.values(ergebnis)
  if (ausgang.length && ausgang.every((einer) => einer === 'freunde'))
    return t('fs.schon_freunde', 'Freunde ✓')
  if (begrenzt) {
    return t('kf.begrenzt', '{n} Anfragen gesendet. Mehr als {max} pro Tag geht nicht — den Rest morgen.', {
      n: angefragt,
      max: max_pro_tag,
    })
  }
  const gefragt = treffer.filter(({ user_id }) => ergebnis[user_id] === 'angefragt')
  if (angefragt === 1 && gefragt[0]) {
    return t('fs.angefragt_ok', 'Anfrage an {name} gesendet.', { name: gefragt[0].name })
  }
  return t('kf.alle_ok', '{n} Anfragen gesendet.', { n: angefragt })
}
