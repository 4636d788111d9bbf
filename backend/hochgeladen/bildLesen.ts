import sharp, { type Sharp } from 'sharp'
import { Abweisung } from '../Abweisung'
import { reihe } from '../reihe'
import { t } from '../texte'
import { nochAngemeldet, type Ruf } from '../umgebung'

const FORMATE = ['jpeg', 'png', 'webp', 'gif', 'heif']

/** Wider or higher than this nobody shows a picture. */
const GRENZE = { width: 3000, height: 3000, fit: 'inside', withoutEnlargement: true } as const

/** As many dots as phones take at their finest. A small file can hold far more, and decoding takes long. */
const PUNKTE_MAX = 52_000_000

/** So that whoever else needs a picture still gets it. */
const anDerReihe = reihe(2)

/**
 * Decodes an uploaded picture, so that nothing else gets stored under its name. Only its dots come out, upright:
 * what the camera noted in it, such as the place, ends here.
 */
export async function bildLesen(c: Ruf, datei: Blob): Promise<Sharp> {
  const bild = sharp(await datei.arrayBuffer(), { failOn: 'truncated', limitInputPixels: false })
  const { format, width, height } = await bild.metadata().catch(unlesbar)
  if (!FORMATE.includes(format)) unlesbar()
  if (width * height > PUNKTE_MAX) {
    throw new Abweisung(
      413,
      t('abw.bild_gross', 'Dieses Bild hat zu viele Bildpunkte. Bitte nimm es in einer kleineren Grösse.'),
    )
  }
  const { data, info } = await anDerReihe(c, () =>
    bild.autoOrient().resize(GRENZE).raw().toBuffer({ resolveWithObject: true }).catch(unlesbar),
  )
  nochAngemeldet(c)
  return sharp(data, { raw: info })
}

function unlesbar(): never {
  throw new Abweisung(
    415,
    t('abw.bild_art', 'Das ist kein Bild, das wir lesen können. Möglich sind JPEG, PNG und WebP.'),
  )
}
