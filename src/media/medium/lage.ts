import { t } from '@/shell/texte'
import type { Medium } from '../typen'

/** How a medium stands in the talk. The first that applies decides. */
type Lage = 'unterwegs' | 'abgelaufen' | 'entfernt' | 'einmal' | 'verborgen' | 'unscharf' | 'bild'

export function lage(medium: Medium): Lage {
  const { abgelaufen, entfernt, von_mir, einmal, sichtbar, unscharf } = medium
  if (istUnterwegs(medium)) return 'unterwegs'
  if (abgelaufen) return 'abgelaufen'
  // Its sender goes on to see what became of it.
  if (entfernt && !von_mir) return 'entfernt'
  if (einmal) return 'einmal'
  if (!sichtbar) return 'verborgen'
  return unscharf ? 'unscharf' : 'bild'
}

/** Only what the back end has lies under a path of its own. */
export const istUnterwegs = ({ url }: Pick<Medium, 'url'>): boolean => url !== '' && !url.startsWith('/')

/** A picture as any other: it stands in albums, and the pager shows it. */
export const istBildBlase = (medium?: Medium | null): boolean =>
  Boolean(medium) &&
  medium?.art !== 'sprache' &&
  !medium?.snap &&
  !medium?.einmal &&
  !medium?.unscharf &&
  !medium?.abgelaufen &&
  medium?.sichtbar === true

function artName({ art, live }: Pick<Medium, 'art' | 'live'>): string {
  if (art !== 'video') return t('cm.foto', 'Foto')
  return live ? t('cm.live', 'Live-Foto') : t('cm.video', 'Video')
}

const zeichen = ({ status }: Medium): string => (status === 'rejected' ? '⛔' : '⏳')

/** What stands in the place of a picture that can't be seen. */
export function stattBild(medium: Medium): string {
  const { von_mir, reason } = medium
  switch (lage(medium)) {
    case 'abgelaufen':
      return `🕓 ${t('cm.abgelaufen', 'Medium abgelaufen')}`
    case 'entfernt':
      return `🚫 ${t('cm.entfernt', 'Medium entfernt')}`
    default:
      return von_mir && reason
        ? `${zeichen(medium)} ${reason}`
        : `${von_mir ? zeichen(medium) : '⏳'} ${t('cm.art_geprueft', '{art} wird geprüft', { art: artName(medium) })}`
  }
}

/** What its sender hears of the review, under the picture. */
export function pruefzeile(medium: Medium): string | undefined {
  const { von_mir, status, reason } = medium
  if (!von_mir || status === 'approved' || istUnterwegs(medium)) return undefined
  return `${zeichen(medium)} ${reason || t('cm.wird_geprueft', 'Wird geprüft')}`
}

/** Whoever got it can open it now. */
export const einmalOffen = ({ von_mir, geoeffnet, sichtbar, art }: Medium): boolean =>
  !von_mir && !geoeffnet && sichtbar === true && art === 'foto'

/** What stands on a medium that opens once. */
export function einmalText(medium: Medium, website: string): string {
  const { von_mir, geoeffnet, sichtbar, art } = medium
  const name = artName(medium)
  if (geoeffnet) return `${t('cm.geoeffnet', 'Geöffnet')} · ${name}`
  if (von_mir) return `${t('cm.nicht_geoeffnet', 'Noch nicht geöffnet')} · ${name}`
  if (!sichtbar) return `${t('cm.wird_geprueft', 'Wird geprüft')} · ${name}`
  return art === 'video'
    ? t('cm.einmal_video_web', '1× Video — öffne es auf {website} im Chat.', { website })
    : t('cm.einmal_tippen', '{art} · Antippen zum Ansehen', { art: name })
}
