import { spracheSetzen } from '@/shell/texte'
import type { Medium, SnapKurz } from '../typen'
import { kachel } from './kachel'
import { serieText } from './serieText'
import { snapListe } from './snapWorte'

beforeAll(() => spracheSetzen('de'))

const snap = (teil: Partial<Medium>): Medium => ({ id: '1', url: '/1', art: 'foto', snap: true, ...teil })

test.each<[Partial<Medium>, string, string | undefined]>([
  [{ sichtbar: true }, 'Neuer Snap · Antippen', 'oeffnen'],
  [{ sichtbar: true, abgelaufen: true }, '🕓 Abgelaufen — nicht geöffnet', undefined],
  [{ geoeffnet: true, nochmal: true }, '↻ Nochmal ansehen (1× heute)', 'nochmal'],
  [{ geoeffnet: true, gemeldet: true }, '⚑ Gemeldet · Snap', undefined],
  [{ geoeffnet: true, art: 'video' }, 'Geöffnet · Video-Snap', undefined],
  [{ status: 'review', sichtbar: false }, 'Wird geprüft · Snap', undefined],
  [{ von_mir: true, zustand: 'zugestellt', art: 'video' }, '➤ Zugestellt · Video-Snap', undefined],
  [{ von_mir: true, sichtbar: true }, '➤ Gesendet · Snap', undefined],
])('the tile of %j says "%s"', (teil, text, tippen) => {
  expect(kachel(snap(teil))).toMatchObject({ text, ...(tippen && { tippen }) })
  expect(kachel(snap(teil)).tippen).toBe(tippen)
})

test.each<[Partial<SnapKurz>, string]>([
  [{ zustand: 'neu' }, '🟥 Neuer Snap'],
  [{ zustand: 'neu', art: 'video' }, '🟪 Neuer Snap'],
  [{ zustand: 'geoeffnet' }, '◻ Geöffnet'],
  [{ von_mir: true, zustand: 'geoeffnet' }, '▷ Geöffnet'],
  [{ von_mir: true, zustand: 'geoeffnet', screenshot: true }, '📸 Screenshot gemacht'],
])('the inbox says of %j "%s"', (teil, text) => {
  expect(snapListe({ art: 'foto', von_mir: false, zustand: 'neu', ...teil })).toBe(text)
})

test.each([
  [{ n: 12, sanduhr: true }, ' 🔥12 ⏳'],
  [{ n: 3, rettbar: true }, ' 🔥3'],
  [{ n: 0, rettbar: true }, ' 🛟'],
  [{ n: 0 }, ''],
  [null, ''],
])('the run %j reads "%s"', (serie, text) => {
  expect(serieText(serie)).toBe(text)
})
