import { nameLesen } from './name'

test.each([
  [' Anna  Maria ', 'Anna Maria'],
  ['Zoë', 'Zoë'],
  ['علی‌رضا', 'علی‌رضا'],
  ['Ελένη', 'Ελένη'],
  ['李', '李'],
  ['Jean-Luc 🌿', 'Jean-Luc 🌿'],
  ['A\u202Ennob', 'Annob'],
  ['Velia', 'Velia'],
])('"%s" is a name', (eingabe, name) => {
  expect(nameLesen(eingabe)).toBe(name)
})

test.each([
  '',
  '\u200B',
  '\u3164',
  '\u2800\u2800',
  '🌿',
  '...',
  'VELUN Team',
  'V.E.L.U.N',
  'Vеlυn',
  'VEIUN',
  'Ｖｅｌｕｎ',
  'Vélün',
  'Team',
])('"%s" is none', (eingabe) => {
  expect(() => nameLesen(eingabe)).toThrow()
})
