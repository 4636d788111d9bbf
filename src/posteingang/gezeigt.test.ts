import type { ChatZeile, Direktanfrage, Posteingang } from '@/chats/zeile/typen'
import { FILTER, type Filter } from './filter/filter'
import { type Blick, gezeigt } from './gezeigt'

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

test('simple mode has no strip: new connections stand in the list', () => {
  const { neue, zeilen } = gezeigt(EINGANG, { filter: 'alle', suche: '', einfach: true })
  expect([neue.length, zeilen[1]?.name]).toEqual([0, 'Neu'])
})

test('muted rooms do not count on their chip', () => {
  const raum = (name: string, stumm: boolean) =>
    zeile(name, { typ: 'raum', art: 'raum', ungelesen: 3, stumm })
  expect(FILTER.raum.zahl?.(EINGANG, [raum('Wandern', false), raum('Jass', true)])).toBe(3)
})

const GEORDNET: Posteingang = {
  ...EINGANG,
  chats: [
    zeile('Zoe', { listen: ['f'] }),
    zeile('Archiv', { im_archiv: true }),
    zeile('Geheim', { gesperrt: true, listen: ['f'] }),
    zeile('Vergraben', { gesperrt: true, im_archiv: true }),
  ],
}

// What shows, and how many chats the ways to the archive and to the locked ones tell of.
test.each<[string, Partial<Blick>, string, number, number]>([
  ['the list', {}, 'Zoe', 1, 2],
  ['a list of the own', { filter: 'liste:f' }, 'Zoe', 0, 0],
  ['a list that is gone', { filter: 'liste:x' }, '', 0, 0],
  ['the archive', { archiv: true }, 'Archiv', 0, 0],
  ['the archive, whatever was chosen before', { archiv: true, filter: 'ungelesen' }, 'Archiv', 0, 0],
  ['the locked folder', { gesperrte: true }, 'Geheim', 1, 0],
  ['a search in the locked folder', { gesperrte: true, suche: 'samstag' }, 'Geheim Vergraben', 0, 0],
  ['the archive in the locked folder', { gesperrte: true, archiv: true }, 'Vergraben', 0, 0],
])('%s holds its own chats alone', (_, blick, namen, archivierte, gesperrte) => {
  const sicht = gezeigt(GEORDNET, { filter: 'alle', suche: '', einfach: false, ...blick })
  expect(sicht.zeilen.map(({ name }) => name).join(' ')).toBe(namen)
  expect([sicht.archivierte.length, sicht.gesperrte.length]).toEqual([archivierte, gesperrte])
})

test('an archive or a locked folder that is empty by now shows the list again', () => {
  const eingang = { ...EINGANG, chats: [zeile('Zoe')] }
  const sicht = gezeigt(eingang, { filter: 'alle', suche: '', einfach: false, archiv: true, gesperrte: true })
  expect(sicht).toMatchObject({ imArchiv: false, imSchloss: false, zeilen: [{ name: 'Zoe' }] })
})
