import type { Uebersetzung } from '../de'

export const af: Uebersetzung['af'] = {
  einfuegen: 'Paste code',
  kein_passwort: 'No password needed — you always sign in with a code that we send you by e-mail.',
}
