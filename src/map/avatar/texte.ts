import { angabe, t } from '@/shell/texte'
import type { AvatarStand } from './typen'

export const optText = (kategorie: string, option: string): string =>
  t(`ka.av_o_${kategorie}_${option}`, option)

/** What made a figure of the one before: "Frisur: Kurz". */
export function aenderungText(aenderung?: string): string {
  if (!aenderung) return t('ka.av_start', 'Start')
  const [kategorie = '', option = ''] = aenderung.split(':')
  return angabe(t(`ka.av_k_${kategorie}`, kategorie), optText(kategorie, option))
}

/** How many more may be made, and why not more. */
export function nochText({ kontingent }: AvatarStand): string {
  if (!kontingent?.avatar_aenderungen) return ''
  const { zeitraum, von, genutzt } = kontingent.avatar_aenderungen
  const werte = { n: Math.max(0, von - genutzt), von }
  const uebrig =
    zeitraum === 'tag'
      ? t('ka.av_uebrig_tag', 'Heute noch {n} von {von} Änderungen.', werte)
      : t('ka.av_uebrig_woche', 'Diese Woche noch {n} von {von} Änderungen.', werte)
  const kosten = t(
    'ka.av_kosten',
    'Jede Erzeugung und jede Änderung kostet uns etwas — darum ist die Zahl begrenzt.',
  )
  return `${uebrig} ${kosten}`
}
