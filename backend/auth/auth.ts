import { modul, tokenHash } from '../umgebung'
import { email } from './email'
import { telefon } from './telefon'

export const auth = modul()

auth.route('/auth/telefon', telefon)
auth.route('/auth', email)

auth.post('/auth/logout', (c) => {
  delete c.get('zustand').auth.sitzungen[tokenHash(c)]
  return c.json({ ok: true })
})
