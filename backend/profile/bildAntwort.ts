import sharp from 'sharp'
import { demobildMalen } from '../saat/demofotos'
import type { Ruf } from '../umgebung'

/** A stored picture; those of the demo members are drawn when first asked for. */
export async function bildHolen(c: Ruf, name: string): Promise<Buffer> {
  const { dateien } = c.get('lager')
  const gespeichert = dateien.lesen(name)
  if (gespeichert) return gespeichert
  const gemalt = await demobildMalen(name)
  dateien.schreiben(name, gemalt)
  return gemalt
}

/** The width of the circles that show people in lists, at a phone's finest. */
const KREIS = 168

export const bildAntwort = (c: Ruf, name: string, typ = 'image/jpeg') =>
  antwort(c, name, typ, () => bildHolen(c, name))

/** The middle of a photo, as small as lists show it. */
export const kreisAntwort = (c: Ruf, name: string) =>
  antwort(c, `${name}-kreis`, 'image/webp', async () =>
    sharp(await bildHolen(c, name))
      .resize(KREIS, KREIS)
      .webp()
      .toBuffer(),
  )

/** The width of a photo that stands in for itself until it is here. */
const VORAB = 320

/** A whole photo in a few kilobytes: on the slowest line a face is there before one gets to it. */
export const vorabAntwort = (c: Ruf, name: string) =>
  antwort(c, `${name}-vorab`, 'image/webp', async () =>
    sharp(await bildHolen(c, name))
      .resize(VORAB)
      .webp({ quality: 60 })
      .toBuffer(),
  )

/**
 * A picture that some may see and others not. The browser shows it again to the same session alone, and after a few
 * minutes asks whether that still holds; as a changed picture has a new name, the answer is then short.
 */
async function antwort(c: Ruf, marke: string, typ: string, holen: () => Promise<Buffer>) {
  const koepfe = { 'Cache-Control': 'private, max-age=300', ETag: `"${marke}"` }
  c.header('Vary', 'Authorization', { append: true })
  if (c.req.header('If-None-Match') === koepfe.ETag) return c.body(null, 304, koepfe)
  return c.body(new Uint8Array(await holen()), 200, { ...koepfe, 'Content-Type': typ })
}
