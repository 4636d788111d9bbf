import { t } from '@/shell/texte'
import type { GemeinsamerRaum } from './typen'

export const raumtext = ({ art, id, name = '' }: GemeinsamerRaum): string =>
  art === 'kunde' ? name : t(`raum.${id}`, id)

/** The first rooms that two share, or all of them. */
export function gemeinsamText(raeume: readonly GemeinsamerRaum[] = [], hoechstens = 3): string {
  if (!raeume.length) return ''
  const namen = raeume.slice(0, hoechstens).map(raumtext).join(', ')
  const mehr = raeume.length > hoechstens ? ' …' : ''
  return t('fs.gemeinsam', 'Gemeinsam: {raeume}', { raeume: namen + mehr })
}

export function freundeText(n: number): string {
  if (!n) return ''
  return n === 1
    ? t('fs.gem_freund', '1 gemeinsamer Freund')
    : t('fs.gem_freunde', '{n} gemeinsame Freunde', { n })
}
