import { t } from '@/shell/texte'
import { freundeText, gemeinsamText } from '../raumtext'
import type { Freundesvorschlag } from '../typen'

/** Why the member may know somebody, in one line: the strongest reason. */
export function woher(vorschlag: Freundesvorschlag): string {
  const { gemeinsame_freunde, gemeinsame_raeume_n: n, aus_raum, aus_event, gemeinsame_raeume } = vorschlag
  if (gemeinsame_freunde) return freundeText(gemeinsame_freunde)
  if (n > 1) return t('sg.gem_raeume', '{n} gemeinsame Räume', { n })
  if (aus_raum) {
    const [, thema] = /^thema:(.*)/.exec(aus_raum) ?? []
    return t('fs.aus_raum', 'aus «{raum}»', { raum: thema ? t(`raum.${thema}`, thema) : aus_raum })
  }
  if (aus_event) return t('sg.im_event', 'Im gleichen Event')
  return gemeinsamText(gemeinsame_raeume)
}
