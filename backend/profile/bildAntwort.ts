import { demofotoMalen } from '../saat/demofotos'
import type { Anfrage } from '../umgebung'

/** A stored picture; those of the demo members are drawn when first asked for. */
export async function bildAntwort(c: Anfrage, name: string) {
  const { dateien } = c.get('lager')
  let bild = dateien.lesen(name)
  if (!bild) {
    bild = await demofotoMalen(name)
    dateien.schreiben(name, bild)
  }
  return c.body(new Uint8Array(bild), 200, {
    'Content-Type': 'image/jpeg',
    // A changed picture has a new name.
    'Cache-Control': 'private, max-age=86400',
  })
}
