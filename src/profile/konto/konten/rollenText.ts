import { t } from '@/shell/texte'
import type { Konto } from '../typen'

/** What the account may do: "Kunde · Promoter". */
export function rollenText(rollen: readonly string[] = []): string {
  const namen: Record<string, string> = {
    kunde: t('kw.kunde', 'Kunde'),
    promoter: t('kw.promoter', 'Promoter'),
    firma: t('kw.firma', 'Firma'),
  }
  return rollen.map((rolle) => namen[rolle] ?? rolle).join(' · ') || t('kw.gratis', 'Gratis-Chat')
}

export const artText = ({ art }: Pick<Konto, 'art'>): string =>
  art === 'firma' ? t('kw.firmenkonto', 'Firmenkonto') : t('kw.privat', 'Privat')
