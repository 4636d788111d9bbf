import type { Quelle } from '@/platform/medien/geschuetzt'
import { adresse } from '@/shell/daten/adresse'
import { api } from '@/shell/daten/api'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { tokenLesen } from '@/shell/konto/token'

/**
 * Where a film plays from. Browsers' players send no sign-in, so there the whole film comes first, unless a `link` leads
 * to an address of its own, which is good for a while.
 */
export const filmquelle = async (weg: string, link?: string): Promise<Quelle> =>
  link ? { uri: adresse((await api<{ url: string }>(link)).url) } : bildQuelle(weg, await tokenLesen())
