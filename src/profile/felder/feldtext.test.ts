/*
 * Checks how stored values become readable text, which choices a field offers, and that the
 * language package covers the catalogue. The texts are shared module state: German is set before
 * the first test, and what a test adds stays for the later ones.
 */
import { spracheSetzen, texteSetzen } from '@/shell/texte'
import type { ProfilAuswahl, ProfilDaten } from '../typen'
import { FELDER } from './felder'
import { optionen, uebersetzt, wertText } from './feldtext'

const feld = (key: string) => {
  const gefunden = FELDER.find((eines) => eines.key === key)
  // Stops a misspelt key at once, instead of letting it pass as an empty text.
  if (!gefunden) throw new Error(key)
  return gefunden
}

/**
 * Only the lists these tests read, hence the cast.
 */
const auswahl = {
  regionen: ['Genf', 'Zug'],
  interessen: ['velo', 'lesen'],
  tiefer: { tempo: { optionen: ['langsam', 'schnell'] } },
  texte: { Genf: 'Genève' },
} as unknown as ProfilAuswahl

beforeAll(() => spracheSetzen('de'))

// A height of 0 counts as a value, while an empty list does not. A group value that is unknown,
// such as 'niemand', reads as nothing, not as 'Alle'.
test.each<[string, ProfilDaten, string]>([
  ['height_cm', { height_cm: 178 }, '178 cm'],
  ['height_cm', { height_cm: 0 }, '0 cm'],
  ['height_cm', {}, ''],
  ['region', { region: 'Genf' }, 'Genève'],
  ['region', { region: 'Zug' }, 'Zug'],
  ['interests', { interests: ['lesen', 'velo'] }, 'Lesen, Fahrrad'],
  ['interests', { interests: [] }, ''],
  ['children', { children: 'bei_mir' }, 'ja, leben bei mir'],
  ['tiefer.tempo', { tiefer: { tempo: { w: 'langsam' } } }, 'Langsam, Schritt für Schritt'],
  ['seeking', {}, 'Alle'],
  ['seeking', { seeking: 'alle' }, 'Alle'],
  ['seeking', { seeking: '' }, 'Alle'],
  ['seeking', { seeking: 'frauen,divers' }, 'Frauen, Divers'],
  ['seeking', { seeking: 'niemand' }, ''],
  ['nur_mit', { nur_mit: ['maenner'] }, 'Männer'],
])('%s of %j reads "%s"', (key, profil, text) => {
  expect(wertText(feld(key), profil, auswahl)).toBe(text)
})

test('a value that its list has dropped, or a list still on its way, leaves the value readable', () => {
  expect(wertText(feld('region'), { region: 'Burgund' }, auswahl)).toBe('Burgund')
  // Without the catalogue there are no options to search, so the text comes from name.
  expect(wertText(feld('interests'), { interests: ['velo'] })).toBe('Fahrrad')
  texteSetzen({ katze: 'Katze' })
  expect(wertText(feld('pets'), { pets: 'katze' })).toBe('Katze')
})

test('the most important interests are chosen among the own ones, in their order', () => {
  expect(optionen(feld('top_interests'), auswahl, { interests: ['velo', 'kochen'] })).toEqual([
    ['velo', 'Fahrrad'],
    ['kochen', 'Kochen'],
  ])
  expect(optionen(feld('top_interests'), auswahl)).toEqual([])
})

test('every field has its texts in the language package', () => {
  // The catalogue's own German is blanked first; otherwise it could hide a text missing from the
  // package.
  const ohne = FELDER.map((eines) => ({ ...eines, label: '', frage: '', optionen: undefined })).map(
    uebersetzt,
  )
  expect(ohne.filter(({ label, frage }) => !label || !frage)).toEqual([])
})
