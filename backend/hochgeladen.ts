import { bodyLimit } from 'hono/body-limit'
import { Abweisung } from './Abweisung'
import type { Anfrage } from './umgebung'

const MEGABYTE = 1024 * 1024

/** Goes before `hochgeladen`: what is too large is refused before it is read. */
export const hoechstens = (megabyte: number) =>
  bodyLimit({
    maxSize: megabyte * MEGABYTE,
    onError: () => {
      throw new Abweisung(413, `Diese Datei ist zu gross. Möglich sind bis zu ${megabyte} MB.`)
    },
  })

/** The file that a call carries in the part `datei`. */
export async function hochgeladen(c: Anfrage): Promise<File> {
  // A form that broke off on its way can't be read.
  const { datei } = await c.req.parseBody().catch(() => ({ datei: undefined }))
  if (datei instanceof File && datei.size > 0) return datei
  throw new Abweisung(400, 'Die Datei ist nicht ganz angekommen. Bitte versuche es noch einmal.')
}
