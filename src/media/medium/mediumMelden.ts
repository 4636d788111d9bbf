import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { meldenWaehlen } from '@/shell/fragen/melden'
import { t } from '@/shell/texte'
import type { Medium } from '../typen'

/** Asks why a picture is reported and passes it on; answers with thanks, or nothing when the member let it be. */
export async function mediumMelden({ id }: Pick<Medium, 'id'>, unter?: string): Promise<string | undefined> {
  const grund = await meldenWaehlen(t('ent.melden', 'Melden'), true, unter)
  if (!grund) return undefined
  const weg = pfad`/me/chatmedien/${id}/melden`
  const { text } = await api<{ text?: string }>(weg, 'POST', { grund, text: '' })
  return (grund === 'intimbild' && text) || t('ew.gemeldet', 'Danke — gemeldet.')
}
