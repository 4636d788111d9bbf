import { fundstellen } from './aufrufe'
import { aufrufFehler } from './benutzung'
import { inFamilie } from './familien'

const deutsch = new Map(
  Object.entries({
    'g.an': 'An',
    'g.aus': 'Aus',
    'g.n': '{n} von {max}',
    'raum.hunde': 'Hunde',
    'f.region_q': 'Wo?',
    'f.region': 'Region',
    'kat.sport': 'Sport',
    'push.k_ton': 'Ton',
  }),
)

const lies = (quelle: string) => fundstellen([{ pfad: 'a.tsx', quelle }])

test.each([
  ["t('g.an', 'An')", []],
  ["t('g.an', 'Ein')", ['heisst anderswo «An»']],
  ["t(an ? 'g.an' : 'g.aus', an ? 'An' : 'Aus')", []],
  ["t(an ? 'g.an' : 'g.aus', an ? 'An' : 'Ab')", ['heisst anderswo «Aus»']],
  ["t('g.ann', 'An')", ['hat keinen deutschen Text']],
  ["t('g.n', '{n} von {max}', { n })", ['braucht noch Werte für max']],
  ["t('g.n', '{n} von {max}', { n, max: 3 })", []],
  ["t('g.n', '{n} von {max}', werte)", []],
  ["t('g.n', '{n} von {max}')", ['braucht noch Werte für n, max']],
  ["t('raum.' + id, id)", []],
])('%s: %p', (quelle, fehler) => {
  expect(lies(quelle).aufrufe.flatMap((aufruf) => aufrufFehler(aufruf, deutsch))).toEqual(fehler)
})

test('a text counts as read when its key is written out, kept in a table or put together', () => {
  const { liest } = lies(`
    const TABELLE = [{ text: 'g.an' }, { praefix: 'kat.' }, { praefix: 'push.k_' }]
    t(\`f.\${feld}_q\`, frage)
    t(\`raum.\${thema}\`, thema)
  `)
  expect([...deutsch.keys()].filter((schluessel) => !liest(schluessel))).toEqual(['g.aus', 'g.n', 'f.region'])
})

test('a key that is put together must have a family, which knows all that may follow', () => {
  const { berechnete } = lies(`
    t(\`f.\${feld}_q\`, frage)
    t('g.an', 'An')
    t(\`neu.\${was}\`, was)
    t('neuer.' + was + '_q', was)
    t(da ? (\`neues.\${was}\`) : 'g.an', was)
  `)
  const ohne = berechnete.flatMap(({ anfang }) => (inFamilie(anfang) ? [] : anfang))
  expect(ohne).toEqual(['neu.', 'neuer.', 'neues.'])
})

test('the German package leaves out what every reader of a key says by itself', () => {
  const { kommtAus } = lies(`
    t('g.aus', 'Aus')
    t(an ? 'g.an' : 'g.n', an ? 'An' : '{n} Stück')
    const SPAETER = 'g.an'
    t(\`raum.\${thema}\`, thema)
    t('raum.hunde', 'Hunde')
  `)
  expect([...deutsch.keys()].filter(kommtAus)).toEqual(['g.aus', 'g.n'])
})

test('in the back end only the calls count, not every word that looks like a key', () => {
  const quelle = `
    const ART = 'g.an'
    const weg = \`f.\${feld}\`
    t('g.aus', 'Aus')
    t(\`raum.\${thema}\`, thema)
  `
  const { liest } = fundstellen([{ pfad: 'a.ts', quelle }], true)
  expect([...deutsch.keys()].filter(liest)).toEqual(['g.aus', 'raum.hunde'])
})
