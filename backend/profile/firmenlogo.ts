import type { Sharp } from 'sharp'
import type { FirmenlogoStand } from '../../src/profile/typen'
import { Abweisung } from '../Abweisung'
import { bildLesen } from '../hochgeladen/bildLesen'
import { hochgeladen } from '../hochgeladen/hochgeladen'
import { neueId } from '../kennung'
import { t } from '../texte'
import { modul, nochAngemeldet, type Ruf } from '../umgebung'
import { bildAntwort } from './bildAntwort'
import { meins } from './meinProfil'

/** The logo of a company, which stands as its profile picture once it has been reviewed. */
export const firmenlogo = modul()

export const darfFirmenlogo = (c: Ruf): boolean => meins(c).firmenlogo !== undefined

function stand(c: Ruf): FirmenlogoStand {
  const id = meins(c).firmenlogo ?? null
  const in_pruefung = id !== null && meins(c).firmenlogo_neu
  return { darf: darfFirmenlogo(c), logo: id !== null, id, ...(in_pruefung && { in_pruefung }) }
}

function ersetzen(c: Ruf, neu: string | null): FirmenlogoStand {
  const { firmenlogo: altes } = meins(c)
  if (altes) c.get('lager').dateien.loeschen(altes)
  Object.assign(meins(c), { firmenlogo: neu, firmenlogo_neu: neu !== null })
  return stand(c)
}

/** Photos have no see-through parts. */
export const istLogo = async (bild: Sharp): Promise<boolean> => !(await bild.clone().stats()).isOpaque

export async function logoSetzen(c: Ruf, bild: Sharp): Promise<FirmenlogoStand> {
  const background = '#fff'
  const logo = await bild
    .resize(560, 560, { fit: 'contain', background })
    .flatten({ background })
    // Room around it, so that no circle cuts it off.
    .extend({ top: 120, bottom: 120, left: 120, right: 120, background })
    .jpeg()
    .toBuffer()
  nochAngemeldet(c)
  const id = neueId()
  c.get('lager').dateien.schreiben(id, logo)
  return ersetzen(c, id)
}

firmenlogo.get('/me/firmenlogo', (c) => c.json(stand(c)))

firmenlogo.get('/me/firmenlogo/bild', (c) => {
  const { id } = stand(c)
  if (!id) throw new Abweisung(404, t('abw.logo_fehlt', 'Es ist kein Firmenlogo da.'))
  return bildAntwort(c, id)
})

firmenlogo.post('/me/firmenlogo', async (c) => {
  if (!darfFirmenlogo(c))
    throw new Abweisung(403, t('abw.logo_firmen', 'Ein Firmenlogo gibt es nur für Firmen.'))
  return c.json(await logoSetzen(c, await bildLesen(c, await hochgeladen(c))))
})

firmenlogo.delete('/me/firmenlogo', (c) => {
  if (!darfFirmenlogo(c))
    throw new Abweisung(403, t('abw.logo_firmen', 'Ein Firmenlogo gibt es nur für Firmen.'))
  return c.json(ersetzen(c, null))
})
