import { absichtFehler, kontaktFehler, nameFehler, zusagenFehler } from './beitrittFehler'
import { type Felder, LEER } from './felder'

const EVA: Felder = {
  ...LEER,
  absicht: 'kunde',
  vorname: 'Eva',
  nachname: 'Li',
  email: ' eva@velun.example ',
  handy: '(079) 123 45-67',
  geschlecht: 'frau',
  agb: true,
}

const fehler = (felder: Partial<Felder>, kurz = false) => {
  const alle = { ...EVA, ...felder }
  return nameFehler(alle) || kontaktFehler(alle) || absichtFehler(alle) || zusagenFehler(alle, kurz)
}

test.each([
  [{}, false, /^$/],
  [{ vorname: ' E ' }, false, /andere nennen/],
  [{ nachname: '', email: '' }, false, /Nachnamen/],
  [{ email: 'eva@velun' }, false, /nicht nach einer E-Mail/],
  [{ handy: '+4 1-7 9 1' }, false, /Handynummer/],
  [{ absicht: undefined }, false, /wähle oben/],
  [{ geschlecht: undefined }, false, /Frau, Mann/],
  [{ geschlecht: undefined, absicht: 'promoter' }, false, /^$/],
  [{ einladerOffen: true, agb: false }, false, /eingeladen/],
  [{ absicht: 'beides' }, false, /^$/],
  [{ absicht: 'beides' }, true, /Promoter-Vertrag/],
  [{ agb: false }, true, /mindestens 18/],
] as const)('%j in the short form (%p) is answered by %p', (felder, kurz, antwort) => {
  expect(fehler(felder, kurz)).toMatch(antwort)
})
