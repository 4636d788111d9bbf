import { join } from 'node:path'
import { SPRACHE_MAX_S } from '../../../src/media/grenzen'
import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { ffmpeg, geschrieben, quelle } from './ffmpeg'
import { filmformat } from './video'

/** Writes a recording anew, in the one format that every browser and phone plays. */
export async function stimmeLesen(datei: string, ordner: string): Promise<{ ton: string; dauer: number }> {
  const format = await filmformat(datei)
  if (!format) unlesbar()
  const ton = join(ordner, 'stimme.mp3')
  const wie = ['-map', '0:a:0', '-map_metadata', '-1', '-ac', '1', '-b:a', '64k', '-t', `${SPRACHE_MAX_S}`]
  const bericht = await ffmpeg(...quelle(datei, format), ...wie, '-y', ton).catch(unlesbar)
  const dauer = geschrieben(bericht)
  if (!dauer) unlesbar()
  return { ton, dauer }
}

function unlesbar(): never {
  throw new Abweisung(415, t('abw.stimme_art', 'Diese Aufnahme können wir nicht lesen.'))
}
