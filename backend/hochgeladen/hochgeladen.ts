import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { t } from '../texte'
import { nochAngemeldet, type Ruf } from '../umgebung'
import { begrenzen } from './begrenzen'

/** The file that a call carries in the part `datei`; with more than `hoechstens` megabytes it is refused unread. */
export async function hochgeladen(c: Ruf, hoechstens = 20): Promise<File> {
  bremsen(c, 'datei', 200)
  await begrenzen(
    c,
    hoechstens,
    t('abw.datei_gross', 'Diese Datei ist zu gross. Möglich sind bis zu {mb} MB.', { mb: hoechstens }),
  )
  // A form that broke off on its way can't be read.
  const { datei } = await c.req.parseBody().catch(() => ({ datei: undefined }))
  nochAngemeldet(c)
  if (datei instanceof File && datei.size > 0) return datei
  throw new Abweisung(
    400,
    t('abw.datei_halb', 'Die Datei ist nicht ganz angekommen. Bitte versuche es noch einmal.'),
  )
}
