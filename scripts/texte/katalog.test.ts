import { fundstellen } from './aufrufe'
import { gezeigt, katalog } from './katalog'
import { baum } from './pakete'
import { fingerabdruck, type Zeile } from './tabellen'
import { offen, uebernehmen } from './uebersetzen'

const zeile = (de: string, fr: string, it?: string): Zeile => ({ de, fr, it, von: fingerabdruck(de) })

const lies = (quelle: string, zeilen: Record<string, Zeile>) =>
  katalog(new Map(Object.entries(zeilen)), fundstellen([{ pfad: 'a.tsx', quelle }]), fundstellen([]))

test.each([
  ['of the same German text', "t('g.n', '{n} Tage')", zeile('{n} Tage', '{n} jours'), '{n} jours'],
  [
    'of an earlier one that still fits',
    "t('g.n', '{n} Nächte')",
    zeile('{n} Tage', '{n} jours'),
    '{n} jours',
  ],
  ['that lacks a value by now', "t('g.n', 'Bis {tag}')", zeile('{n} Tage', '{n} jours'), 'Bis {tag}'],
  ['that is not there yet', "t('g.n', 'Neu')", {}, 'Neu'],
  ['whose German is changed in the table', '', { ...zeile('3 Tage', '3 jours'), de: '4 Tage' }, '4 Tage'],
])('a translation %s', (_, quelle, eine, text) => {
  expect(gezeigt(lies(quelle, { 'g.n': eine }), 'g.n', 'fr')).toBe(text)
})

test('members never agree to what an earlier text said', () => {
  const alles = lies("t('reg.agb', 'Ich stimme allem zu.')", {
    'reg.agb': zeile('Ich stimme zu.', 'J’accepte.'),
  })
  expect(gezeigt(alles, 'reg.agb', 'fr')).toBe('Ich stimme allem zu.')
})

test('a translator gets what is missing or old, and hands it back language by language', () => {
  const alles = lies("t('g.ja', 'Jawohl'); t('g.n', '{n} Mal')", {
    'g.ja': zeile('Ja', 'Oui', 'Sì'),
    'g.gut': zeile('Gut', 'Bien', 'Bene'),
  })
  const stapel = offen(alles, 'fr')
  expect(stapel).toEqual({
    'g.ja': { deutsch: 'Jawohl', bisher: 'Oui', neu: '' },
    'g.n': { deutsch: '{n} Mal', neu: '' },
  })

  const gefuellt = (ja: string, n: string) => ({
    'g.ja': { deutsch: 'Jawohl', neu: ja },
    'g.n': { deutsch: '{n} Mal', neu: n },
  })
  expect(uebernehmen(alles, 'fr', gefuellt('Bien sûr', 'n fois'))).toEqual(['g.n: hat andere Platzhalter'])
  expect(Object.keys(offen(alles, 'fr'))).toEqual(['g.n'])
  expect(offen(alles, 'it')['g.ja']?.bisher).toBe('Sì')

  const spaeter = { 'g.gut': { deutsch: 'Besser', neu: 'Mieux' } }
  expect(uebernehmen(alles, 'fr', spaeter)).toEqual(['g.gut: der deutsche Text ist inzwischen ein anderer'])
})

test('a key is a text or a group, never both', () => {
  expect(baum([['a.b.c', 'x']])).toEqual({ a: { b: { c: 'x' } } })
  expect(() =>
    baum([
      ['a.b', 'x'],
      ['a.b.c', 'y'],
    ]),
  ).toThrow('a.b.c')
})
