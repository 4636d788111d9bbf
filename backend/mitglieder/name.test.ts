import { nameLesen, personennameLesen } from './name'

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

test.each(['J.R.R. Tolkien', 'Dr.Meier', 'Anna 1996', 'St. Gallus', "Jean-Luc d'Arc"])(
  '"%s" may be a person',
  (name) => expect(personennameLesen(name)).toBe(name),
)

test.each([
  'www.ich.ch',
  'ich.ch',
  'Anna ICH.CH',
  'anna@ich.ch',
  '079 222 33 44',
  '0 7 9 2 2 2',
  't.me/anna',
])('"%s" is no person, though a group may be called so', (name) => {
  expect(() => personennameLesen(name)).toThrow('ohne Links und Nummern')
  expect(nameLesen(name)).toBe(name)
})
