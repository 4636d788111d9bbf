import { t } from '@/shell/texte'
import type { Bewegung, Kartenfreund } from '../typen'

/** "🚆 im Zug · ~120 km/h · vor 5 Min." */
export function bewegungText(bewegung: Bewegung | undefined, mitZeit = true): string {
  if (!bewegung) return ''
  const { art, emoji, kmh, vor_min } = bewegung
  return [
    `${emoji} ${t(`ka.bw_${art}`, art)}`,
    kmh && t('ka.bw_kmh', '~{n} km/h', { n: kmh }),
    mitZeit &&
      (vor_min < 2 ? t('ew.gerade', 'gerade eben') : t('ew.vor_min', 'vor {n} Min.', { n: vor_min })),
  ]
    .filter(Boolean)
    .join(' · ')
}

export const zuletztText = (minuten: number): string =>
  minuten < 90
    ? t('ka.zuletzt_min', 'zuletzt vor {n} Min.', { n: minuten })
    : t('ka.zuletzt_std', 'zuletzt vor {n} Std.', { n: Math.round(minuten / 60) })

/** How a friend is on their way, else how old their place is. */
export const statusText = ({ bewegung, zuletzt_min }: Kartenfreund): string =>
  bewegungText(bewegung) || (zuletzt_min ? zuletztText(zuletzt_min) : t('ew.gerade', 'gerade eben'))
