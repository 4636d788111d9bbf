import sharp, { type Sharp } from 'sharp'
import { Abweisung } from './Abweisung'

const FORMATE = ['jpeg', 'png', 'webp', 'gif', 'heif']

/** Wider or higher than this nobody shows a picture. */
const GRENZE = { width: 3000, height: 3000, fit: 'inside', withoutEnlargement: true } as const

/**
 * Decodes an uploaded picture, so that nothing else gets stored under its name. Only its dots come out, upright:
 * what the camera noted in it, such as the place, ends here.
 */
export async function bildLesen(datei: File): Promise<Sharp> {
  try {
    const bild = sharp(await datei.arrayBuffer(), { failOn: 'truncated' })
    const { format } = await bild.metadata()
    if (!FORMATE.includes(format)) throw new Error(format)
    const { data, info } = await bild.autoOrient().resize(GRENZE).raw().toBuffer({ resolveWithObject: true })
    return sharp(data, { raw: info })
  } catch {
    throw new Abweisung(415, 'Das ist kein Bild, das wir lesen können. Möglich sind JPEG, PNG und WebP.')
  }
}
