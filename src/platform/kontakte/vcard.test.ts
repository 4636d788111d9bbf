import { vcardLesen } from './vcard'

const karte = (...zeilen: string[]) => ['BEGIN:VCARD', ...zeilen, 'END:VCARD', ''].join('\r\n')

test.each([
  [
    'a phone of today',
    ['VERSION:3.0', 'FN:Lea Meier', 'TEL;TYPE=CELL:079 111 11 01'],
    'Lea Meier',
    ['079 111 11 01'],
  ],
  [
    'numbered lines and an address',
    ['FN:Lea', 'item1.TEL;VALUE=uri:tel:+41791111101', 'item1.X-ABLabel:Handy'],
    'Lea',
    ['+41791111101'],
  ],
  [
    'an old phone',
    [
      'VERSION:2.1',
      'N;CHARSET=UTF-8;ENCODING=QUOTED-PRINTABLE:M=C3=BCller;J=C3=B6rg;;;',
      'TEL;CELL:0791111102',
      'TEL;HOME:0441111102',
    ],
    'Jörg Müller',
    ['0791111102', '0441111102'],
  ],
  [
    'quoted-printable over two lines',
    ['FN;ENCODING=QUOTED-PRINTABLE:J=C3=B6rg =', 'M=C3=BCller', 'TEL:1'],
    'Jörg Müller',
    ['1'],
  ],
  [
    'a folded line, and signs of the format',
    ['FN:Praxis Dr. Lang\\, Aa', ' rau', 'TEL:2'],
    'Praxis Dr. Lang, Aarau',
    ['2'],
  ],
  ['another alphabet', ['FN;ENCODING=QUOTED-PRINTABLE:J=F6rg', 'TEL:3'], 'Jrg', ['3']],
  ['no name', ['TEL:4'], '', ['4']],
])('reads %s', (_, zeilen, name, nummern) => {
  expect([...vcardLesen(karte(...zeilen))]).toEqual([{ name, nummern }])
})

test('reads one after the other, and nothing out of another file', () => {
  expect(
    [...vcardLesen(karte('FN:A', 'TEL:1') + karte('FN:B', 'PHOTO;ENCODING=b:TEL'))].map(({ name }) => name),
  ).toEqual(['A', 'B'])
  expect([...vcardLesen('%PDF-1.7\nTEL:1')]).toEqual([])
})
