import { t } from '@/shell/texte'
import { DISKRET } from '@/texts/kennungen/themen'

/** A room's name beside others; the discreet ones carry a lock. */
export const raumKurz = (raum: string): string =>
  DISKRET.some((einer) => einer === raum) ? t(`rk.${raum}`, `🔒 ${raum}`) : t(`raum.${raum}`, raum)
