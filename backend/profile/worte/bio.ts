import { BIO_MAX } from '../../../src/profile/grenzen'
import type { BioBefund, BioVorschlaege } from '../../../src/profile/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { text } from '../../lesen'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import { meins } from '../meinProfil'
import { bioPruefen } from './bioPruefen'
import { stilLesen, vorschlaege } from './vorschlaege'

/** Pimo's help with the bio. */
export const bio = modul()

bio.post('/me/pimo/bio/vorschlaege', async (c) => {
  const { stil } = await koerper<{ stil: string }>(c)
  kiPruefen(c)
  bremsen(c, 'bio', 60)
  const varianten = vorschlaege(meins(c).angaben, stilLesen(text(stil)))
  return c.json<BioVorschlaege>({ varianten: varianten.map((eine) => ({ text: eine })) })
})

bio.post('/me/pimo/bio/check', async (c) => {
  const gesagt = text((await koerper<{ text: string }>(c)).text)
  kiPruefen(c)
  bremsen(c, 'bio', 60)
  return c.json<BioBefund>(bioPruefen(gesagt.trim().slice(0, BIO_MAX)))
})

function kiPruefen(c: Ruf): void {
  if (!meins(c).einwilligungen.ki)
    throw new Abweisung(403, t('abw.ki', 'Dafür braucht es die KI-Einwilligung.'))
}
