import type { Ruf } from '../../umgebung'
import { filmen } from '../stories/storybild'
import { betriebMalen } from './bild'

const laufende = new Map<string, Promise<void>>()

/** Makes the film of a demo business, unless it is there. */
export async function demofilmDa(c: Ruf, id: string): Promise<void> {
  const name = `betriebsfilm-${id}`
  if (await c.get('lager').dateien.oeffnen(name)) return
  const lauf = laufende.get(name) ?? betriebMalen(id, 1).then((bild) => filmen(c, name, bild, '640x360'))
  laufende.set(name, lauf)
  await lauf.finally(() => laufende.delete(name))
}
