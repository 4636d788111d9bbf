import { alsDatum, geschrieben, letzterTag, uhr } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'

/** "Gestern, 23:50", "5. März, 14:05" */
export function anrufzeit(zeit: string): string {
  const datum = alsDatum(zeit)
  if (!datum) return ''
  const letzter = letzterTag(datum)
  if (letzter === 'heute') return `${t('chat.heute', 'Heute')}, ${uhr(zeit)}`
  if (letzter === 'gestern') return `${t('chat.gestern', 'Gestern')}, ${uhr(zeit)}`
  return `${geschrieben(zeit, { day: 'numeric', month: 'short' })}, ${uhr(zeit)}`
}
