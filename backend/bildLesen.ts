import sharp, { type Sharp } from 'sharp'
import { Abweisung } from './Abweisung'

const FORMATE = ['jpeg', 'png', 'webp', 'gif', 'heif']

/**
 * Decodes an uploaded picture, so that nothing else gets stored under its name. It comes out upright, and
 * without what the camera noted in it, such as the place.
 */
export async function bildLesen(datei: File): Promise<Sharp> {
  try {
    const bild = sharp(await datei.arrayBuffer(), { failOn: 'truncated' })
    const { format } = await bild.metadata()
    if (!FORMATE.includes(format)) throw new Error(format)
    // A head alone may look like a picture: only its last line proves it whole.
    await bild.clone().stats()
    return bild.autoOrient()
  } catch {
    throw new Abweisung(415, 'Das ist kein Bild, das wir lesen können. Möglich sind JPEG, PNG und WebP.')
  }
}
