import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import type { Nachricht } from '../typen'
import type { ChatVerlauf } from '../verlauf/typen'
import { useVerlauf } from './useVerlauf'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ token: 'geheim' }) }))
jest.mock('@/platform/useFokus')
jest.mock('expo-router', () => ({ useNavigation: () => ({ isFocused: () => true }) }))

notifyManager.setScheduler(queueMicrotask)

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={abfragen}>{children}</QueryClientProvider>
)
const nachricht = (id: Nachricht['id']): Nachricht => ({
  id,
  at: '2027-01-01 10:00:00',
  von_mir: false,
  text: `${id}`,
})
const antwort = (ids: Nachricht['id'][], mehr: Partial<ChatVerlauf> = {}) => ({
  nachrichten: ids.map(nachricht),
  kann_schreiben: true,
  ...mehr,
})
const kaputt = new ApiFehler(0, 'Keine Verbindung')

/** An open chat whose loads are answered in turn; `takt` lets the next one come. */
async function chat(id: string, ...antworten: unknown[]) {
  jest.useFakeTimers()
  const wege: string[] = []
  jest.mocked(api).mockImplementation(async (weg) => {
    wege.push(weg)
    const diese = antworten.shift()
    if (diese instanceof Error) throw diese
    return diese
  })
  const { result } = await renderHook(() => useVerlauf(id), { wrapper })
  const takt = () => act(async () => jest.advanceTimersByTimeAsync(5000))
  await act(async () => jest.advanceTimersByTimeAsync(0))
  const ids = () => result.current.seiten?.nachrichten.map(({ id }) => id)
  return { result, takt, wege, ids }
}

afterEach(() => {
  abfragen.clear()
  jest.useRealTimers()
})

test('until one full load has succeeded each tick is one; then only what is new travels', async () => {
  const { result, takt, wege, ids } = await chat(
    'a',
    kaputt,
    antwort([1, 2], { stand: 7 }),
    antwort([3]),
    antwort([]),
  )
  expect(result.current.fehler).toBe('Keine Verbindung')
  await takt()
  expect(result.current.fehler).toBe('')
  await takt()
  await takt()
  const ganz = '/me/chats/a?seite=60'
  expect(wege).toEqual([ganz, ganz, '/me/chats/a?nach=2&stand=7', '/me/chats/a?nach=3&stand=0'])
  expect(ids()).toEqual([1, 2, 3])
})

test('why nobody may write any more, the whole chat tells at once', async () => {
  const { result, takt, wege } = await chat(
    'a',
    antwort([1], { stand: 7, anderer: { aktiv: true } }),
    antwort([], { stand: 8, kann_schreiben: false }),
    antwort([1], { stand: 8, kann_schreiben: false, anderer: { aktiv: false } }),
  )
  await takt()
  expect(wege).toHaveLength(3)
  expect(result.current.verlauf).toMatchObject({ kann_schreiben: false, anderer: { aktiv: false } })
})

test('a poll that fails says nothing, and the next one goes on', async () => {
  const online = { online: true, zuletzt: null }
  const { result, takt, ids } = await chat('a', antwort([1], { online }), kaputt, antwort([2], { online }))
  await takt()
  expect([result.current.fehler, ids()]).toEqual(['', [1]])
  expect(result.current.verlauf?.online).toBeUndefined()
  await takt()
  expect(result.current.verlauf?.online).toEqual(online)
  expect(ids()).toEqual([1, 2])
})

test('a chat visited before shows at once, yet loads whole again', async () => {
  const erster = await chat('a', antwort([1]))
  await erster.takt()
  const zweiter = await chat('a', antwort([1, 2]))
  expect(zweiter.wege[0]).toBe('/me/chats/a?seite=60')
})

test('a request always loads whole, and tells when it has become a chat', async () => {
  const { result, takt, wege } = await chat(
    'anf_1',
    antwort(['anf_1']),
    antwort(['anf_1'], { match_id: 'anf_1' }),
    { match_id: 'neu' },
  )
  await takt()
  expect(result.current.umzug).toBeUndefined()
  await takt()
  expect(new Set(wege)).toEqual(new Set(['/me/chats/anf_1?seite=60']))
  expect(result.current).toMatchObject({ umzug: 'neu', verlauf: undefined })
})

test('a poll under way does not bring back what was just deleted', async () => {
  let ankommen = (_: unknown) => undefined as unknown
  const unterwegs = new Promise((fertig) => {
    ankommen = fertig
  })
  const { result, takt, ids } = await chat('a', antwort([1, 2]), unterwegs, antwort([3]))
  await takt()
  await act(() => result.current.nachrichtAendern(2, () => undefined))
  await act(async () => ankommen(antwort([])))
  expect(ids()).toEqual([1])
  await takt()
  expect(ids()).toEqual([1, 3])
})

// What always comes whole names another time with each load.
test.each<[string, Nachricht['id'][], Nachricht['id'][], number[]]>([
  ['of a chat', [1, 2], [], [7, 7, 7]],
  ['of an empty one', [], [], [7, 8, 9]],
  ['of a request', ['anf_1'], ['anf_1'], [7, 8, 9]],
])('what a load without news brings is no new record: %s', async (_, erst, dann, zeiten) => {
  const online = { online: true, zuletzt: null }
  const antworten = zeiten.map((stand, i) => antwort(i ? dann : erst, { online, stand }))
  const { result, takt } = await chat('a', ...antworten)
  const { verlauf, seiten } = result.current
  await takt()
  await takt()
  expect(result.current.verlauf).toBe(verlauf)
  expect(result.current.seiten).toBe(seiten)
})

test('earlier pages come in front; a message far back brings its own, and the way back to the newest', async () => {
  const { result, wege, ids } = await chat(
    'a',
    antwort([80, 81], { frueher: true }),
    antwort([78, 79], { frueher: true }),
    antwort([20, 21], { frueher: true, spaeter: true }),
    kaputt,
    antwort([22, 23], { spaeter: true }),
  )
  const seiten = () => result.current.seiten as NonNullable<typeof result.current.seiten>
  // The list asks at every turn of the wheel.
  const [letzte] = seiten().nachrichten
  await act(() => Promise.all([seiten().weiter('vor'), seiten().weiter('vor')]))
  expect(ids()).toEqual([78, 79, 80, 81])
  // Another object would be drawn anew.
  expect(seiten().nachrichten[2]).toBe(letzte)

  expect(await act(() => seiten().holen(21))).toBe(true)
  expect([ids(), seiten().spaeter]).toEqual([[20, 21], true])
  await act(async () => {
    const weiter = seiten().weiter('hinter')
    await jest.advanceTimersByTimeAsync(4000)
    await weiter
  })
  expect(ids()).toEqual([20, 21, 22, 23])
  await act(() => seiten().neueste())
  expect(ids()).toEqual([78, 79, 80, 81])
  expect(wege.slice(1).map((weg) => weg.replace('/me/chats/a?', ''))).toEqual([
    'seite=150&vor=80',
    'seite=60&um=21',
    'seite=150&hinter=21',
    'seite=150&hinter=21',
  ])
})

test('a chat that has gone says so, also to whoever had it open; a poll that fails for another reason does not', async () => {
  const fort = new ApiFehler(404, 'Diesen Chat gibt es nicht (mehr).')
  const { result, takt } = await chat('fort', antwort([1]), kaputt, fort)
  await takt()
  expect(result.current).toMatchObject({ weg: false, fehler: '' })
  await takt()
  expect(result.current).toMatchObject({ weg: true, fehler: fort.message })
})
