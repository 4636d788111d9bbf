import { bisZumSchnitt, textteile } from './textteile'

const gezeigt = (teile: ReturnType<typeof textteile>) =>
  teile.map(({ text, ziel, erwaehnt }) => (erwaehnt ? `*${text}*` : ziel ? `[${text}]` : text)).join('')

test.each([
  [['Anna', 'Anna Maria'], 'Hoi @Anna Maria, @Anna!', 'Hoi *@Anna Maria*, *@Anna*!'],
  [['Anna'], '@anna x@Annabelle', '@anna x*@Anna*belle'],
  [['J. (Bern)', 'J'], '@J. (Bern) @Ja', '*@J. (Bern)* *@J*a'],
  [['Mia'], '@Mia https://a.example @Mia', '*@Mia* [https://a.example] *@Mia*'],
  [[], '@Mia', '@Mia'],
])('with %j, "%s" shows as "%s"', (namen, text, erwartet) => {
  const teile = textteile(text, namen)
  expect(gezeigt(teile)).toBe(erwartet)
  expect(new Set(teile.map(({ schluessel }) => schluessel)).size).toBe(teile.length)
})

test('a link that the cut shortens still leads to its whole address', () => {
  const teile = textteile('Da: https://a.example/lang und mehr')
  expect(bisZumSchnitt(teile, 15)).toMatchObject([
    { text: 'Da: ' },
    { text: 'https://a.e', ziel: 'https://a.example/lang' },
  ])
})
