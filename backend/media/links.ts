import { eintrag } from '../../src/shell/eintrag'
import { aufraeumen } from '../auth/aufraeumen'
import { gilt } from '../auth/sitzungen'
import { neueId } from '../kennung'
import { jetzt } from '../uhr'
import { anmeldungZu, type Ruf } from '../umgebung'

const LINK_MS = 10 * 60_000

/** The end of an address that players and downloads, which send no token, can open for a while. */
export function schluesselGeben(c: Ruf, medium: string): string {
  const { links } = c.get('zustand').media
  aufraeumen(links)
  const schluessel = neueId() + neueId()
  links[schluessel] = { medium, wer: c.get('ich').id, anmeldung: anmeldungZu(c), bis: jetzt() + LINK_MS }
  return `?schluessel=${schluessel}`
}

/** The member to whom the call's address was given. */
export function linkVon(c: Ruf, medium: string): string | undefined {
  const zustand = c.get('zustand')
  const link = eintrag(zustand.media.links, c.req.query('schluessel'))
  const steht = link?.medium === medium && link.bis >= jetzt() && gilt(zustand, link.anmeldung)
  return steht ? link.wer : undefined
}
