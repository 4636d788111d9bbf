/*
 * Checks which rows, requests and companion thread `gezeigt` lets through for a filter and a
 * search, and which filters and counts the chips offer. One inbox record, in which the rows differ
 * by the trait under test, serves the table and the test of simple mode; the chip tests build
 * small lists of their own.
 */
import type { ChatZeile, Direktanfrage, Posteingang } from '../typen'
import { angeboten, FILTER, type Filter } from './filter'
import { gezeigt } from './gezeigt'

/**
 * Shared by all rows that do not replace it, so a search for "samstag" matches by this text and
 * not by a name.
 */
const letzte = { at: '2027-01-01 10:00:00', von_mir: false, text: 'Bis Samstag' }

const zeile = (name: string, teil: Partial<ChatZeile> = {}): ChatZeile => ({
  id: name,
  art: 'direkt',
  typ: 'freund',
  name,
  ungelesen: 0,
  letzte,
  ...teil,
})

/**
 * The order matters, as the expected names are joined in it. "Gesperrt" is a favourite too, which
 * shows that the lock wins; "Gruppe" has 0 unread and passes as unread only through `markiert`.
 */
const EINGANG: Posteingang = {
  chats: [
    zeile('Zoe', { ungelesen: 2 }),
    zeile('Neu', { typ: 'match', letzte: null }),
    zeile('Archiv', { im_archiv: true }),
    zeile('Gesperrt', { gesperrt: true, favorit: true }),
    zeile('Gruppe', { art: 'gruppe', typ: 'gruppe', markiert: true }),
    zeile('Anna', { favorit: true }),
  ],
  anfragen: [{ id: 'a' } as Direktanfrage],
  ungelesen: 2,
  ungelesen_je: {},
  pimo: { ungelesen: 0, wann: '', text: '' },
}

// Columns: filter, search, names in the strip, names in the list, number of requests, and whether
// the companion thread shows.
test.each<[Filter, string, string, string, number, boolean]>([
  ['alle', '', 'Neu', 'Zoe Gruppe Anna', 1, true],
  ['direkt', '', 'Neu', 'Zoe Anna', 1, false],
  ['ungelesen', '', '', 'Zoe Gruppe', 1, false],
  ['favoriten', '', '', 'Anna', 0, false],
  // A search has no strip, finds what is archived and never what is locked.
  ['alle', ' samstag', '', 'Zoe Archiv Gruppe Anna', 1, false],
  ['alle', 'sag hallo', '', 'Neu', 1, false],
  ['alle', 'gesperrt', '', '', 1, false],
  ['direkt', 'archiv', '', 'Archiv', 1, false],
])('under "%s" with "%s" the strip holds "%s" and the list "%s"', (filter, suche, neue, zeilen, n, pimo) => {
  const namen = (liste: readonly ChatZeile[]) => liste.map(({ name }) => name).join(' ')
  const sicht = gezeigt(EINGANG, { filter, suche, einfach: false })
  expect([namen(sicht.neue), namen(sicht.zeilen), sicht.anfragen.length, Boolean(sicht.pimo)]).toEqual([
    neue,
    zeilen,
    n,
    pimo,
  ])
})

// "Neu" keeps its second place from the record, so the strip's rows are not moved to an end.
test('simple mode has no strip: new connections stand in the list', () => {
  const { neue, zeilen } = gezeigt(EINGANG, { filter: 'alle', suche: '', einfach: true })
  expect([neue.length, zeilen[1]?.name]).toEqual([0, 'Neu'])
})

test('favourites are offered once there is one, and while they are chosen', () => {
  const ohne = [zeile('Zoe')]
  expect(angeboten(ohne, 'alle')).not.toContain('favoriten')
  expect(angeboten(ohne, 'favoriten')).toContain('favoriten')
  expect(angeboten([...ohne, zeile('Anna', { favorit: true })], 'alle')).toContain('favoriten')
})

// Both rooms hold 3 unread; counting the muted one as well would give 6.
test('muted rooms do not count on their chip', () => {
  const raum = (name: string, stumm: boolean) =>
    zeile(name, { typ: 'raum', art: 'raum', ungelesen: 3, stumm })
  expect(FILTER.raum.zahl?.(EINGANG, [raum('Wandern', false), raum('Jass', true)])).toBe(3)
})
