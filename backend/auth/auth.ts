import { modul } from '../umgebung'
import { email } from './email'
import { abmelden } from './sitzungen'
import { telefon } from './telefon'

export const auth = modul()

auth.route('/auth/telefon', telefon)
auth.route('/auth', email)

auth.post('/auth/logout', (c) => {
  abmelden(c)
  return c.json({ ok: true })
})
