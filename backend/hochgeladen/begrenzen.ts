import { bodyLimit } from 'hono/body-limit'
import { Abweisung } from '../Abweisung'
import type { Uebersetzt } from '../texte'
import type { Ruf } from '../umgebung'

const MEGABYTE = 1024 * 1024

/** Ends a call that carries more than so many megabytes, unread. */
export async function begrenzen(c: Ruf, hoechstens: number, fehler: Uebersetzt): Promise<void> {
  const onError = () => {
    throw new Abweisung(413, fehler)
  }
  await bodyLimit({ maxSize: hoechstens * MEGABYTE, onError })(c, async () => undefined)
}
