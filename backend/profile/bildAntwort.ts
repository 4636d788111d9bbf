import { demofotoMalen } from '../saat/demofotos'
import type { Anfrage } from '../umgebung'

/** A stored picture; those of the demo members are drawn when first asked for. */
export async function bildHolen(c: Anfrage, name: string): Promise<Buffer> {
  const { dateien } = c.get('lager')
  const gespeichert = dateien.lesen(name)
  if (gespeichert) return gespeichert
  const gemalt = await demofotoMalen(name)
  dateien.schreiben(name, gemalt)
  return gemalt
}

export async function bildAntwort(c: Anfrage, name: string) {
  return c.body(new Uint8Array(await bildHolen(c, name)), 200, {
    'Content-Type': 'image/jpeg',
    // A changed picture has a new name.
    'Cache-Control': 'private, max-age=86400',
  })
}
