import { Abweisung } from './Abweisung'
import { begrenzen } from './begrenzen'
import { bremsen } from './bremsen'
import type { Anfrage } from './umgebung'

/** The file that a call carries in the part `datei`; with more than `hoechstens` megabytes it is refused unread. */
export async function hochgeladen(c: Anfrage, hoechstens = 20): Promise<File> {
  bremsen(c, 'datei', 200)
  await begrenzen(c, hoechstens, `Diese Datei ist zu gross. Möglich sind bis zu ${hoechstens} MB.`)
  // A form that broke off on its way can't be read.
  const { datei } = await c.req.parseBody().catch(() => ({ datei: undefined }))
  if (datei instanceof File && datei.size > 0) return datei
  throw new Abweisung(400, 'Die Datei ist nicht ganz angekommen. Bitte versuche es noch einmal.')
}
