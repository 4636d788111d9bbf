import { alsDatum, kurz, letzterTag, uhr } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import type { Anwesenheit } from '../typen'

/** Whether somebody is there, or when they last were. */
export function onlineText(online?: Anwesenheit): string {
  if (!online) return ''
  if (online.online) return t('gc.online', 'online')
  const damals = alsDatum(online.zuletzt)
  if (!damals) return ''
  const zeit = uhr(online.zuletzt)
  const letzter = letzterTag(damals)
  if (letzter === 'heute') return t('gc.zuletzt_heute', 'zuletzt online heute um {zeit}', { zeit })
  if (letzter === 'gestern') {
    return t('gc.zuletzt_gestern', 'zuletzt online gestern um {zeit}', { zeit })
  }
  return t('gc.zuletzt_am', 'zuletzt online am {datum} um {zeit}', { datum: kurz(online.zuletzt), zeit })
}
