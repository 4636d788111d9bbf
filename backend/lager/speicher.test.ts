import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Inhalt, tabelle, wert } from '../tabelle'
import { speicherOeffnen } from './speicher'

interface Gruppe {
  name: string
  ort: { stadt: string; hoehe?: number }
  worte: { text: string; von?: string[] }[]
  leute: Record<string, { seit: number }>
}

const leer: Gruppe = { name: '', ort: { stadt: '' }, worte: [], leute: {} }
const tabellen = {
  zahl: wert<number>(0, { wessen: {} }),
  online: tabelle<number>(0, { wessen: {}, fluechtig: true }),
  innen: { gruppen: tabelle<Gruppe>(leer, { wessen: {}, einzeln: { worte: { text: '' } } }) },
}

let ordner = ''
beforeEach(() => {
  ordner = mkdtempSync(join(tmpdir(), 'velun-'))
})
afterEach(() => rmSync(ordner, { recursive: true }))

const oeffnen = <T extends object = typeof tabellen>(gruppen?: T) =>
  speicherOeffnen<Inhalt<T> & object>(gruppen ?? tabellen, join(ordner, 'test.db'))

/** Two groups, saved. */
function anfang() {
  const speicher = oeffnen()
  const { innen } = speicher.zustand
  innen.gruppen.a = {
    name: 'A',
    ort: { stadt: 'Bern' },
    worte: ['eins', 'zwei', 'drei'].map((text) => ({ text, von: ['x'] })),
    leute: { lea: { seit: 1 } },
  }
  innen.gruppen.b = { ...leer, name: 'B', worte: [], leute: {} }
  speicher.sichern()
  return { ...speicher, a: innen.gruppen.a, b: innen.gruppen.b }
}

type Anfang = ReturnType<typeof anfang>

const AENDERUNGEN: [string, (daten: Anfang) => void][] = [
  ['a field deep in a record', ({ a }) => Object.assign(a.ort, { hoehe: 540 })],
  [
    'a key that comes and one that goes',
    ({ a }) => {
      a.leute.noah = { seit: 2 }
      delete a.leute.lea
    },
  ],
  [
    'an entry that is added, then changed',
    ({ a }) => {
      a.worte.push({ text: 'vier' })
      Object.assign(a.worte[3] ?? {}, { von: ['y'] })
    },
  ],
  ['an entry in the middle', ({ a }) => a.worte[1]?.von?.push('y')],
  [
    'entries that move up, then change',
    ({ a }) => {
      const [, , drei] = a.worte
      a.worte.splice(0, 1)
      if (drei) drei.text = 'DREI'
    },
  ],
  [
    'a filtered list',
    ({ a }) => {
      a.worte = a.worte.filter(({ text }) => text !== 'zwei')
    },
  ],
  ['a shortened list', ({ a }) => a.worte.pop()],
  ['a record that is gone', ({ zustand }) => delete zustand.innen.gruppen.a],
  [
    'a new table in place of the old one',
    ({ zustand, b }) => {
      zustand.innen.gruppen = { c: { ...leer, ort: b.ort, worte: [{ text: 'neu' }] } }
    },
  ],
  [
    'what one record took over from another',
    ({ a, b }) => {
      b.ort = a.ort
      b.ort.stadt = 'Basel'
    },
  ],
  ['a single value', ({ zustand }) => zustand.zahl++],
]

test.each(AENDERUNGEN)('saves %s, and undoes it when it can’t', (_, aendern) => {
  const daten = anfang()
  const vorher = JSON.stringify(daten.zustand)
  aendern(daten)
  const nachher = JSON.stringify(daten.zustand)
  expect(nachher).not.toBe(vorher)
  daten.sichern()
  daten.schliessen()
  const wieder = oeffnen()
  expect(wieder.zustand).toEqual(JSON.parse(nachher))
  wieder.schliessen()

  rmSync(join(ordner, 'test.db'))
  const nochmal = anfang()
  aendern(nochmal)
  // No JSON can hold it.
  Object.assign(nochmal.zustand, { zahl: 1n })
  expect(nochmal.sichern).toThrow()
  expect(nochmal.zustand).toEqual(JSON.parse(vorher))
  nochmal.sichern()
  nochmal.schliessen()
  expect(oeffnen().zustand).toEqual(JSON.parse(vorher))
})

test('what one record took over stays with the other as it was', () => {
  const { a, b } = anfang()
  b.ort = a.ort
  b.ort.stadt = 'Basel'
  expect(a.ort.stadt).toBe('Bern')
})

test('a record saved before a field existed has it, in a list’s entries too', () => {
  const { sichern, schliessen, zustand } = anfang()
  zustand.online.lea = 1
  sichern()
  schliessen()
  const wort = { text: '', gesehen: {} }
  const neu = { ...leer, ort: { stadt: '', land: { code: 'CH' } }, farbe: 'rot', worte: [wort] }
  const gruppen = tabelle(neu, { wessen: {}, einzeln: { worte: wort } })
  const spaeter = oeffnen({
    online: tabellen.online,
    innen: { gruppen },
    weitere: wert(['x'], { wessen: {} }),
  })
  expect(spaeter.zustand).toMatchObject({ online: {}, weitere: ['x'] })
  expect(spaeter.zustand.innen.gruppen.a).toMatchObject({
    farbe: 'rot',
    ort: { stadt: 'Bern', land: { code: 'CH' } },
    worte: [{ text: 'eins', gesehen: {} }, {}, {}],
  })
})

test('what has been deleted can’t be read in the files any more', () => {
  const { zustand, sichern, schliessen } = anfang()
  const worte = Array.from({ length: 200 }, (_, i) => ({ text: `Silberdistel ${i}` }))
  zustand.innen.gruppen.c = { ...leer, worte }
  sichern()
  delete zustand.innen.gruppen.c
  sichern()
  const lesbar = () =>
    readdirSync(ordner).filter((name) => readFileSync(join(ordner, name)).includes('Silberdistel'))
  expect(lesbar()).toEqual(['test.db-wal'])
  // While it runs on, the next quiet moment after a minute does it.
  const uhr = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 61_000)
  sichern()
  uhr.mockRestore()
  expect(lesbar()).toEqual([])
  schliessen()
  expect(lesbar()).toEqual([])
})

test('a start reads back the newest of each caller first, and no more than it can bear', () => {
  const neueste = { je: 'wer', hoechstens: 5 }
  const gruppen = { rufe: tabelle({ wer: '', n: 0 }, { wessen: {} }) }
  const voll = oeffnen(gruppen)
  for (let n = 0; n < 20; n++) voll.zustand.rufe[`${n}`] = { wer: n < 3 ? `still${n}` : 'laut', n }
  voll.sichern()
  voll.schliessen()
  const wieder = () => oeffnen({ rufe: tabelle({ wer: '', n: 0 }, { wessen: {}, neueste }) })
  const speicher = wieder()
  expect(Object.keys(speicher.zustand.rufe)).toEqual(['0', '1', '2', '18', '19'])
  speicher.schliessen()
  expect(Object.keys(wieder().zustand.rufe)).toHaveLength(5)
})
