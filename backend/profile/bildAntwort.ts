import { demobildMalen } from '../saat/demofotos'
import type { Anfrage } from '../umgebung'

/** A stored picture; those of the demo members are drawn when first asked for. */
export async function bildHolen(c: Anfrage, name: string): Promise<Buffer> {
  const { dateien } = c.get('lager')
  const gespeichert = dateien.lesen(name)
  if (gespeichert) return gespeichert
  const gemalt = await demobildMalen(name)
  dateien.schreiben(name, gemalt)
  return gemalt
}

/**
 * A picture that some may see and others not. The browser shows it again to the same session alone, and after a few
 * minutes asks whether that still holds; as a changed picture has a new name, the answer is then short.
 */
export async function bildAntwort(c: Anfrage, name: string, typ = 'image/jpeg') {
  const koepfe = { 'Cache-Control': 'private, max-age=300', ETag: `"${name}"` }
  c.header('Vary', 'Authorization', { append: true })
  if (c.req.header('If-None-Match') === koepfe.ETag) return c.body(null, 304, koepfe)
  return c.body(new Uint8Array(await bildHolen(c, name)), 200, { ...koepfe, 'Content-Type': typ })
}
