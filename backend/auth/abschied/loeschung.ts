import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { text } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul } from '../../umgebung'
import { gehasht, gleich } from '../kennwort/hashen'
import { ueberallAbmelden } from '../sitzungen'
import { ohnePasswort } from './ohnePasswort'

const FRIST = 30 * TAG

export const loeschung = modul()

loeschung.post('/me/loeschung', async (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const passwort = text((await koerper<{ passwort: string }>(c)).passwort)
  const gespeichert = zustand.kennwort.kennwoerter[ich.id]
  if (gespeichert && !ohnePasswort(zustand, ich)) {
    const { salz, hash } = gespeichert
    bremsen(c, 'loeschung', 10)
    if (!gleich(await gehasht(passwort, salz), hash)) {
      throw new Abweisung(400, t('abw.passwort', 'Dieses Passwort stimmt nicht.'))
    }
  }
  ich.konto.deletion_at ??= serverZeit(jetzt() + FRIST)
  ueberallAbmelden(zustand, ich.id)
  return c.json({ ok: true })
})

loeschung.delete('/me/loeschung', (c) => {
  c.get('ich').konto.deletion_at = null
  return c.json({ ok: true })
})
