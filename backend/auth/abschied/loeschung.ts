import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { verlassen } from '../../calls/anruf'
import { jetzt } from '../../uhr'
import { koerper, modul } from '../../umgebung'
import { kennwortVerlangen } from '../kennwort/verlangen'
import { ueberallAbmelden } from '../sitzungen'
import { FRIST } from './absage'
import { ohnePasswort } from './ohnePasswort'

export const loeschung = modul()

loeschung.post('/me/loeschung', async (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const { passwort } = await koerper<{ passwort: string }>(c)
  if (!ohnePasswort(zustand, ich)) await kennwortVerlangen(c, passwort)
  ich.konto.deletion_at ??= serverZeit(jetzt() + FRIST)
  ueberallAbmelden(zustand, ich.id)
  // No device of theirs is left that could hang up.
  verlassen(zustand, ich.id)
  return c.json({ ok: true })
})

loeschung.delete('/me/loeschung', (c) => {
  c.get('ich').konto.deletion_at = null
  return c.json({ ok: true })
})
