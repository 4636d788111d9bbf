import type { Telefon } from '@/auth/telefon/useTelefon'
import { telefonansicht } from './telefonansicht'

const stand = (mit: Partial<Telefon>): Telefon => ({
  verfuegbar: true,
  bestaetigt: false,
  nummer_maskiert: '',
  wechsel_maskiert: '',
  aendern: false,
  findbar: false,
  wa_umgekehrt: false,
  ...mit,
})
const seine = { bestaetigt: true, nummer_maskiert: '+41 79 ••• •• 01' }

test.each([
  ['no number', {}, false, { art: 'eingabe', code: false }],
  ['one that waits for its code', { nummer_maskiert: '•' }, false, { art: 'eingabe', code: true }],
  ['a confirmed one', seine, false, { art: 'bestaetigt', aendern: false, entfernen: true }],
  [
    'one beside an address',
    { ...seine, aendern: true, entfernen: true },
    false,
    { art: 'bestaetigt', aendern: true, entfernen: true },
  ],
  [
    'the only way in',
    { ...seine, aendern: true },
    false,
    { art: 'bestaetigt', aendern: true, entfernen: false },
  ],
  ['a change begun', { ...seine, aendern: true }, true, { art: 'eingabe', code: false }],
  ['a change that waits', { ...seine, wechsel_maskiert: '•' }, false, { art: 'eingabe', code: true }],
])('%s', (_was, mit, aendert, ansicht) => {
  expect(telefonansicht(stand(mit), aendert)).toEqual(ansicht)
})
