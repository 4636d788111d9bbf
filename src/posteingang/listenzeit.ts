import { alsDatum, kurz, tag, wochentag } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'

const TAG_MS = 24 * 3600_000

/** When something happened, as short as a list has room for: "14:05", "Mo", "05.03." */
export function listenzeit(text?: string | null): string {
  const datum = alsDatum(text)
  if (!datum) return ''
  const jetzt = new Date()
  const her = Math.abs(jetzt.getTime() - datum.getTime())
  if (tag(datum) === tag(jetzt) || her >= 6 * TAG_MS) return kurz(text)
  return wochentag(text)
}

/** How long ago: "jetzt", "59 Min.", "1 Std.", "6 T.", "1 Wo." */
export function wieLange(text?: string | null): string {
  const datum = alsDatum(text)
  if (!datum) return ''
  const n = Math.max(0, Math.floor((Date.now() - datum.getTime()) / 60_000))
  if (n < 1) return t('sg.jetzt', 'jetzt')
  if (n < 60) return t('sg.vor_min', '{n} Min.', { n })
  if (n < 1440) return t('sg.vor_std', '{n} Std.', { n: Math.floor(n / 60) })
  if (n < 10_080) return t('sg.vor_tage', '{n} T.', { n: Math.floor(n / 1440) })
  return t('sg.vor_wo', '{n} Wo.', { n: Math.floor(n / 10_080) })
}
