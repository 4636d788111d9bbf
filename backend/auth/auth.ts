import { modul, tokenHash } from '../umgebung'
import { email } from './email'
import { telefon } from './telefon'

export const auth = modul()

auth.route('/telefon', telefon)
auth.route('/', email)

auth.post('/logout', (c) => {
  delete c.get('zustand').auth.sitzungen[tokenHash(c)]
  return c.json({ ok: true })
})
