import { codeSchicken } from '../auth/codeAnMich'
import { codeEinloesen } from '../auth/codes'
import { hierBewiesen } from '../auth/geraete/eingelassen'
import { t } from '../texte'
import { koerper, modul, type Ruf } from '../umgebung'

/** In a browser a code proves who has forgotten the PIN of their private area; a phone asks for its own lock. */
export const pinCode = modul()

pinCode.post('/me/beitraege/pin', (c) => {
  const an = codeSchicken(c, beweis(c), (code) =>
    t('code.pin', '{code} setzt die PIN für deinen privaten Bereich zurück. Gib den Code niemandem weiter.', {
      code,
    }),
  )
  return c.json(an)
})

pinCode.post('/me/beitraege/pin/oeffnen', async (c) => {
  const { code } = await koerper<{ code: string }>(c)
  codeEinloesen(c, beweis(c), code)
  hierBewiesen(c)
  return c.json({ ok: true })
})

const beweis = (c: Ruf) => `pin:${c.get('ich').id}`
