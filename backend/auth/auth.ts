import { mitgliedZu, modul, tokenHash } from '../umgebung'
import { email } from './email'
import { geraetMerken } from './geraete/bekannte'
import { angeboteAblehnen } from './konto/angebot'
import { telefon } from './nummer/telefon'
import { abmelden } from './sitzungen'

export const auth = modul()

auth.route('/auth/telefon', telefon)
auth.route('/auth', email)

auth.post('/auth/logout', (c) => {
  const ich = mitgliedZu(c)
  const sitzung = c.get('zustand').auth.sitzungen[tokenHash(c)]
  // A last chance: who signs out at once has made no other call by which the device would be known.
  if (ich && sitzung) geraetMerken(c, ich, sitzung)
  abmelden(c)
  // It may be their only device: this is then how they answer the notice of such an offer.
  if (ich) angeboteAblehnen(c.get('zustand'), ich.id)
  return c.json({ ok: true })
})
