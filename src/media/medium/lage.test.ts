import type { Medium } from '../typen'
import { einmalOffen, einmalText, istBildBlase, lage, pruefzeile, stattBild } from './lage'

const medium = (mit: Partial<Medium> = {}): Medium => ({
  id: 'a',
  url: '/me/chatmedien/a/datei',
  art: 'foto',
  status: 'approved',
  sichtbar: true,
  ...mit,
})
const WARTET = { sichtbar: false, status: 'review' }
const ABGELEHNT = { sichtbar: false, status: 'rejected', von_mir: true, reason: 'So nicht.' }

test.each<[string, Partial<Medium>, ReturnType<typeof lage>]>([
  ['on its way', { url: 'blob:x', sichtbar: true }, 'unterwegs'],
  ['expired, whatever else it is', { abgelaufen: true, entfernt: true, einmal: true }, 'abgelaufen'],
  ['removed for the other', { entfernt: true, einmal: true }, 'entfernt'],
  ['removed, for its sender', { entfernt: true, von_mir: true }, 'bild'],
  ['once, while it is checked', { einmal: true, ...WARTET }, 'einmal'],
  ['while it is checked', { unscharf: true, ...WARTET }, 'verborgen'],
  ['blurred', { unscharf: true }, 'unscharf'],
  ['plain', {}, 'bild'],
])('%s', (_, mit, erwartet) => expect(lage(medium(mit))).toBe(erwartet))

test.each<[Partial<Medium>, string]>([
  [WARTET, '⏳ Foto wird geprüft'],
  [{ ...WARTET, art: 'video', live: true }, '⏳ Live-Foto wird geprüft'],
  [ABGELEHNT, '⛔ So nicht.'],
  [{ entfernt: true, reason: 'Geheim' }, '🚫 Medium entfernt'],
  [{ abgelaufen: true }, '🕓 Medium abgelaufen'],
])('%j stands there as %s', (mit, text) => expect(stattBild(medium(mit))).toBe(text))

test('only its sender hears of the review', () => {
  expect(pruefzeile(medium({ status: 'review', von_mir: true }))).toBe('⏳ Wird geprüft')
  expect(pruefzeile(medium({ status: 'review' }))).toBeUndefined()
  expect(pruefzeile(medium({ von_mir: true }))).toBeUndefined()
})

test.each<[Partial<Medium>, string, boolean]>([
  [{}, 'Foto · Antippen zum Ansehen', true],
  [{ geoeffnet: true, sichtbar: false }, 'Geöffnet · Foto', false],
  [{ von_mir: true }, 'Noch nicht geöffnet · Foto', false],
  [{ sichtbar: false }, 'Wird geprüft · Foto', false],
  [{ art: 'video' }, '1× Video — öffne es auf velun.example im Chat.', false],
])('once: %j', (mit, text, offen) => {
  const einmal = medium({ einmal: true, ...mit })
  expect(einmalText(einmal, 'velun.example')).toBe(text)
  expect(einmalOffen(einmal)).toBe(offen)
})

test('what is no plain picture stays out of albums', () => {
  expect(istBildBlase(medium())).toBe(true)
  const andere = [{ snap: true }, { einmal: true }, { unscharf: true }, { abgelaufen: true }, WARTET]
  for (const mit of andere) expect(istBildBlase(medium(mit))).toBe(false)
  expect(istBildBlase(medium({ art: 'sprache' }))).toBe(false)
  expect(istBildBlase(null)).toBe(false)
})
