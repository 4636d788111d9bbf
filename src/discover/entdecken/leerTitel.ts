import { t } from '@/shell/texte'
import type { FuerDich } from '../typen'
import type { Lage } from './stapel'

/** What stands over the ways on; nothing while a filter hides people. */
export function leerTitel({
  modus,
  raum,
  filter,
  seite,
}: Pick<Lage, 'modus' | 'raum' | 'filter'> & {
  seite?: Pick<FuerDich, 'picks_gesamt' | 'ende' | 'heute'>
}): string {
  if (filter !== 'alle') return ''
  if (modus === 'vorschlaege' && !raum && seite?.heute?.ausgeblendet) {
    return t('wm.heute_leer', 'Was du heute willst, blendet alle anderen aus.')
  }
  if (modus === 'vorschlaege' && !raum && seite?.picks_gesamt === 1) {
    return t('wm.fertig_eine', 'Das war dein Vorschlag für heute — wie weiter?')
  }
  if (modus === 'vorschlaege' && !raum && seite?.picks_gesamt) {
    return t('wm.fertig_titel', 'Das waren deine {n} — wie weiter?', { n: seite.picks_gesamt })
  }
  // With nobody around, nobody was seen.
  if (modus === 'alle' && seite?.ende && seite.picks_gesamt !== 0)
    return t('wm.leer_alle', 'Du hast alle gesehen, die gerade passen.')
  if (modus === 'zweiter' && seite?.ende) {
    return t(
      'wm.leer_zweiter',
      'Gerade niemand für einen zweiten Blick. Wer sich verändert oder dich mag, taucht hier wieder auf.',
    )
  }
  return ''
}
