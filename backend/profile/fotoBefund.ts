import sharp from 'sharp'
import type { FotoFeedback } from '../../src/profile/typen'

/** Means over the three colours of 0 to 255; a lamp-lit room lies well above. */
const DUNKEL = 70
/** How much neighbouring dots differ: photos in focus lie above 1, blurred ones below 0.3. */
const UNSCHARF = 0.6

/** What can be told of a photo without anyone looking at it. */
export async function fotoBefund(bild: Uint8Array): Promise<FotoFeedback> {
  const klein = sharp(bild).resize(600).removeAlpha()
  const { channels } = await sharp(await klein.clone().png().toBuffer()).stats()
  // A dark picture has small differences too: first the light is evened out.
  const { sharpness } = await sharp(await klein.clone().normalise().png().toBuffer()).stats()

  const zu_dunkel = channels.every(({ mean }) => mean < DUNKEL)
  const unscharf = sharpness < UNSCHARF
  const maengel = [zu_dunkel, unscharf].filter(Boolean).length
  return { qualitaet: ['gut', 'mittel', 'schwach'][maengel], zu_dunkel, unscharf }
}
