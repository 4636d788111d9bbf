import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { text } from '../../lesen'
import { t } from '../../texte'
import type { Anfrage } from '../../umgebung'
import { gehasht, gleich } from './hashen'

/** Ends the call of a member who has a password, unless this is it. */
export async function kennwortVerlangen(c: Anfrage, kennwort: unknown): Promise<void> {
  const gespeichert = c.get('zustand').kennwort.kennwoerter[c.get('ich').id]
  if (!gespeichert) return
  bremsen(c, 'eigenes-kennwort', 10)
  if (!gleich(await gehasht(text(kennwort), gespeichert.salz), gespeichert.hash)) {
    throw new Abweisung(400, t('abw.passwort', 'Dieses Passwort stimmt nicht.'))
  }
}
