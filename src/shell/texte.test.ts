import { PAKETE, paketLaden } from '@/texts/pakete'
import { name } from './optionsname'
import * as texte from './texte'
import { spracheSetzen, startSprache, t, texteSetzen } from './texte'

jest.mock('@/texts/pakete', () => ({
  PAKETE: {
    de: { g: { ja: 'Ja', n: '{n} von {n}, {wer}', leer: '' }, k: { reisen: 'Unterwegs sein' } },
    fr: { g: {} },
  },
  paketLaden: jest.fn(async () => undefined),
}))

beforeEach(() => spracheSetzen('de'))

test.each([
  ['g.ja', 'Ja'],
  ['g.leer', ''],
  ['g', '?'],
  ['g.ja.laut', '?'],
  ['g.constructor', '?'],
  ['toString', '?'],
  ['__proto__.ja', '?'],
])('the key %s gives %p', (schluessel, text) => {
  expect(t(schluessel, '?')).toBe(text)
})

test('a value is written as it is, even when it looks like a placeholder', () => {
  expect(t('g.n', '', { n: '{wer}', wer: '$&' })).toBe('{wer} von {wer}, $&')
  expect(t('x.y', 'Bis zu {n}, {rest}', { n: 5 })).toBe('Bis zu 5, {rest}')
})

test('decimals are written the way of the language', async () => {
  expect(t('x.y', '{km} km', { km: 2.4 })).toBe('2.4 km')
  await spracheSetzen('fr')
  expect(t('x.y', '{km} km', { km: 2.4 })).toBe('2,4 km')
})

test('a package that lacks a text shows the German of the call, never of another package', async () => {
  await spracheSetzen('fr')
  expect(t('g.ja', 'Jawohl')).toBe('Jawohl')
  await spracheSetzen('FR')
  expect(PAKETE.fr).toBeDefined()
})

test.each([
  ['de-AT', 'de'],
  ['pt-BR', 'pt'],
  ['en-US', 'en'],
  ['zh-CN', 'de'],
  ['gsw-CH', 'de'],
])('a device set to %s starts in %s', (geraet, sprache) => {
  expect(startSprache(geraet)).toBe(sprache)
})

test('an option is named by the package, then by us, then by the server, then by the member', () => {
  texteSetzen({ reisen: 'x', sport: 'x', jodeln: 'Jodeln' })
  expect(['reisen', 'sport', 'jodeln', 'eigene:Alphorn', 'constructor'].map(name)).toEqual([
    'Unterwegs sein',
    'Sport',
    'Jodeln',
    'Alphorn',
    'constructor',
  ])
})

/** Lets the next package arrive when the test says so. */
function spaetesPaket(code: 'it' | 'en') {
  let ankommen = () => {}
  const unterwegs = new Promise<void>((fertig) => {
    ankommen = fertig
  })
  jest.mocked(paketLaden).mockReturnValueOnce(unterwegs)
  return async () => {
    PAKETE[code] = { g: { ja: code } }
    ankommen()
    await unterwegs
  }
}

test('a language counts from the moment its texts are there', async () => {
  const ankommen = spaetesPaket('it')
  const gesetzt = spracheSetzen('it')
  expect([texte.sprache, texte.sprachwunsch(), t('g.ja', '')]).toEqual(['de', 'it', 'Ja'])
  await ankommen()
  await gesetzt
  expect([texte.sprache, t('g.ja', '')]).toEqual(['it', 'it'])
})

test('whoever goes back at once stays, whenever the texts come', async () => {
  const ankommen = spaetesPaket('en')
  const gesetzt = spracheSetzen('en')
  await spracheSetzen('de')
  await ankommen()
  await gesetzt
  expect([texte.sprache, t('g.ja', '')]).toEqual(['de', 'Ja'])
})

test('without its texts a language is not switched to', async () => {
  await spracheSetzen('pl')
  expect([texte.sprache, texte.sprachwunsch()]).toEqual(['de', 'de'])
})

test('server texts in the language before come too late', () => {
  texteSetzen({ jodeln: 'Jodeln' })
  texteSetzen({ jodeln: 'Yodel' }, 'fr')
  expect(name('jodeln')).toBe('Jodeln')
})
