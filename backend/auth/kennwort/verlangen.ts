import { Abweisung } from '../../Abweisung'
import { text } from '../../lesen'
import { t } from '../../texte'
import { nochAngemeldet, type Ruf } from '../../umgebung'
import { ratenZaehlen } from '../raten/raten'
import { gehasht, gleich, kennworte } from './hashen'

/** Ends the call of a member who has a password, unless this is it. */
export async function kennwortVerlangen(c: Ruf, kennwort: unknown): Promise<void> {
  const { id, konto } = c.get('ich')
  const gespeichert = c.get('zustand').kennwort.kennwoerter[id]
  if (!gespeichert) return
  const stimmt = ratenZaehlen(c, 'versuch', konto.email || id)
  const versuch = await kennworte(c, () => gehasht(text(kennwort), gespeichert.salz))
  nochAngemeldet(c)
  if (!gleich(versuch, gespeichert.hash)) {
    throw new Abweisung(400, t('abw.passwort', 'Dieses Passwort stimmt nicht.'))
  }
  stimmt()
}
