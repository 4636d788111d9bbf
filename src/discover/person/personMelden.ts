import { api } from '@/shell/daten/api'
import { fotoWaehlen, meldedank, meldenWaehlen } from '@/shell/fragen/melden'
import { t } from '@/shell/texte'
import type { Vorschlag } from '../typen'

/** One sheet must have gone before the next can come. */
const wechsel = () => new Promise((weiter) => setTimeout(weiter, 350))

/** Reports a person, or one of their photos, after their details have closed; answers with the thanks. */
export async function personMelden({ user_id, fotos }: Vorschlag): Promise<string | undefined> {
  await wechsel()
  const grund = await meldenWaehlen(t('ent.melden', 'Melden'), fotos.length > 0)
  if (!grund) return undefined
  let foto_id = fotos[0] ?? ''
  if (grund === 'intimbild' && fotos.length > 1) {
    await wechsel()
    const stelle = await fotoWaehlen(fotos.length)
    if (stelle === null) return undefined
    foto_id = fotos[Number(stelle)] ?? foto_id
  }
  const { text } = await api<{ text?: string }>('/me/melden', 'POST', { user_id, grund, foto_id })
  return (grund === 'intimbild' && text) || meldedank()
}
