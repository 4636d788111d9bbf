import { amTag } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import type { IncentiveDaten, Kriterium } from './typen'

/** How much of a criterion is met, in whole per cent. */
export const prozent = ({ ist, soll }: Pick<Kriterium, 'ist' | 'soll'>): number =>
  Math.min(100, Math.max(0, Math.round((100 * ist) / Math.max(1, soll))))

export function kriteriumText(
  { ja_nein, erfuellt, ist, soll, rest }: Kriterium,
  { quali_vorbei, quali_bis }: Pick<IncentiveDaten, 'quali_vorbei' | 'quali_bis'>,
): string {
  if (ja_nein) return erfuellt ? t('ic.ja', 'erreicht ✓') : t('ic.nein', 'noch nicht erreicht')
  if (erfuellt) return t('ic.fortschritt_fertig', '{ist} von {soll} ✓', { ist, soll })
  if (quali_vorbei) return t('ic.fortschritt_vorbei', '{ist} von {soll} — Zeitraum vorbei', { ist, soll })
  return t('ic.fortschritt', '{ist} von {soll} — noch {rest} bis {bis}', {
    ist,
    soll,
    rest,
    bis: amTag(quali_bis, { day: '2-digit', month: '2-digit' }),
  })
}
