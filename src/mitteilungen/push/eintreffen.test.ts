import type * as Notifications from 'expo-notifications'
import type { TaskManagerTaskExecutor } from 'expo-task-manager'
import { beantwortet } from '@/calls/eingang/beantwortet'
import { imVordergrund } from '@/platform/push/push'
import { tokenLesen } from '@/shell/konto/token'
import type { Handypush, Pushruecknahme } from '../typen'

type Inhalt = Notifications.NotificationContentInput & { channelId?: string; laut: boolean }

/** A phone as Android and Expo's native side make it: what it shows, and where the app is. */
const mockHandy = {
  vorn: false,
  schirm: new Map<string, Inhalt>(),
  kanaele: new Set<string>(),
  aufgabe: undefined as TaskManagerTaskExecutor<unknown> | undefined,
  regel: undefined as Notifications.NotificationHandler | undefined,
}

jest.mock('expo-task-manager', () => ({
  defineTask: (_: string, tun: TaskManagerTaskExecutor<unknown>) => {
    mockHandy.aufgabe = tun
  },
}))
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  AndroidNotificationVisibility: {},
  registerTaskAsync: async () => null,
  setNotificationHandler: (regel: Notifications.NotificationHandler) => {
    mockHandy.regel = regel
  },
  getNotificationChannelAsync: async (id: string) => (mockHandy.kanaele.has(id) ? { id } : null),
  setNotificationChannelAsync: async (id: string) => mockHandy.kanaele.add(id),
  deleteNotificationChannelAsync: async (id: string) => mockHandy.kanaele.delete(id),
  dismissNotificationAsync: async (id: string) => mockHandy.schirm.delete(id),
  getPresentedNotificationsAsync: async () =>
    [...mockHandy.schirm].map(([identifier, content]) => ({ date: 0, request: { identifier, content } })),
  // In front the app's rule decides; behind, whatever has a title shows. A channel that is missing has one that sounds.
  scheduleNotificationAsync: async ({
    identifier = '',
    content,
    trigger,
  }: Notifications.NotificationRequestInput) => {
    const wie = mockHandy.vorn
      ? await mockHandy.regel?.handleNotification({ request: { identifier, content } } as never)
      : { shouldShowList: Boolean(content.title), shouldPlaySound: true }
    const { channelId } = trigger as { channelId: string }
    const laut = wie?.shouldPlaySound === true && content.sound !== false
    if (wie?.shouldShowList) {
      const kanal = mockHandy.kanaele.has(channelId) ? channelId : 'ersatz'
      mockHandy.schirm.set(identifier, { ...content, channelId: kanal, laut })
    }
  },
}))
jest.mock('@/shell/konto/token', () => ({ tokenLesen: jest.fn() }))

/** As Google brings mere data: as one text, to the task alone. */
const bringen = (push: Handypush | Pushruecknahme) =>
  mockHandy.aufgabe?.({
    data: { notification: null, data: { dataString: JSON.stringify(push) } },
    error: null,
    executionInfo: { eventId: '', taskName: '' },
  })
const push = (art: string, mehr: Partial<Handypush> = {}): Handypush => ({
  kennung: art,
  titel: 'VELUN',
  text: 'Hoi',
  daten: { art, match_id: 'c', ...(art === 'anruf' && { anruf_id: '7' }) },
  kanal: art === 'anruf' ? 'anruf_klingeln' : 'nachrichten',
  ...(art !== 'match' && { knoepfe: art }),
  ...mehr,
})
const gezeigt = (kennung: string) => mockHandy.schirm.get(kennung)

// It enters its task as it is loaded.
beforeAll(() => require('./eintreffen'))

beforeEach(() => {
  jest.useFakeTimers()
  Object.assign(mockHandy, { vorn: false, kanaele: new Set(['nachrichten', 'gruppen', 'anruf_klingeln']) })
  mockHandy.schirm.clear()
  jest.mocked(tokenLesen).mockResolvedValue('t')
  imVordergrund((daten) => ((daten as { art: string }).art === 'anruf' ? 'liste' : 'ganz'))
})
afterEach(() => jest.useRealTimers())

test.each([
  ['nachricht', true, true],
  ['nachricht', false, true],
  ['gruppe', false, true],
  ['match', false, true],
  ['anruf', false, true],
  // The app itself rings.
  ['anruf', true, false],
])(
  'a push of the kind %s, app in front: %p, shows with its buttons and sounds: %p',
  async (art, vorn, laut) => {
    mockHandy.vorn = vorn
    const fertig = bringen(push(art))
    await jest.advanceTimersByTimeAsync(0)
    expect(gezeigt(art)).toMatchObject({ title: 'VELUN', data: { match_id: 'c' }, laut })
    expect(gezeigt(art)?.categoryIdentifier).toBe(art === 'match' ? undefined : art)
    await jest.advanceTimersByTimeAsync(45_000)
    await fertig
  },
)

test('a call keeps its task while it rings, and falls silent when another device answers', async () => {
  let laeuft = true
  bringen(push('anruf', { kennung: 'a' }))?.then(() => (laeuft = false))
  await jest.advanceTimersByTimeAsync(30_000)
  expect([laeuft, gezeigt('a')?.laut, beantwortet('7')]).toEqual([true, true, false])
  await bringen({ weg: ['a'], anruf_id: '7' })
  await jest.advanceTimersByTimeAsync(0)
  expect([laeuft, gezeigt('a'), beantwortet('7')]).toEqual([false, undefined, true])
})

test('a call that is over before its push has come rings no more, one that nobody answers stops by itself', async () => {
  await bringen({ weg: ['b'] })
  await bringen(push('anruf', { kennung: 'b' }))
  expect(gezeigt('b')).toBeUndefined()
  const fertig = bringen(push('anruf', { kennung: 'c' }))
  await jest.advanceTimersByTimeAsync(45_000)
  await fertig
  expect(gezeigt('c')).toBeUndefined()
})

test('changed words take the place of the old ones without a sound, unless the member has wiped them away', async () => {
  await bringen(push('nachricht', { text: 'Um nuen?' }))
  const neu = push('nachricht', { text: 'Du hast eine neue Nachricht.', leise: true })
  await bringen(neu)
  expect(gezeigt('nachricht')).toMatchObject({ body: 'Du hast eine neue Nachricht.', laut: false })
  mockHandy.schirm.clear()
  await bringen(neu)
  expect(gezeigt('nachricht')).toBeUndefined()
})

test('a phone sounds as the member has chosen on another one', async () => {
  await bringen(push('nachricht', { kanal: 'nachrichten_still' }))
  expect(gezeigt('nachricht')?.channelId).toBe('nachrichten_still')
  expect(mockHandy.kanaele).not.toContain('nachrichten')
})

test('whoever has signed out hears of nothing, and a tap on a button shows nothing', async () => {
  await mockHandy.aufgabe?.({ data: { actionIdentifier: 'gelesen' } } as never)
  jest.mocked(tokenLesen).mockResolvedValue('')
  await bringen(push('nachricht'))
  expect(mockHandy.schirm.size).toBe(0)
})
