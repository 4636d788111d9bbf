import notifee from 'react-native-notify-kit'
import { beiSicht, sichtbar } from '../sichtbar'
import { dienstStarten, dienstStoppen } from './bruecke'

jest.mock('react-native-incall-manager', () => ({}))
jest.mock('../sichtbar', () => ({ sichtbar: jest.fn(), beiSicht: jest.fn(() => () => undefined) }))
jest.mock('react-native-notify-kit', () => ({
  __esModule: true,
  default: {
    onForegroundEvent: () => () => undefined,
    onBackgroundEvent: jest.fn(),
    registerForegroundService: jest.fn(),
    createChannel: async () => '',
    displayNotification: jest.fn(),
    stopForegroundService: async () => undefined,
  },
  AndroidCategory: {},
  AndroidForegroundServiceType: {},
  AndroidImportance: {},
  EventType: {},
}))

const WORTE = { kanal: 'Anrufe', titel: 'Lea', text: 'Sprachanruf', auflegen: 'Auflegen' }
const starten = () => dienstStarten(WORTE, false, () => undefined)
const gleich = () => new Promise(setImmediate)
/** The service runs its task half a second after it has been asked for. */
const aufgabe = () => jest.mocked(notifee.registerForegroundService).mock.lastCall?.[0](undefined as never)

beforeEach(() => jest.clearAllMocks())

test('a call whose app is behind others by now asks for microphone and camera only as the member returns', async () => {
  jest.mocked(sichtbar).mockReturnValue(false)
  starten()
  await gleich()
  expect(notifee.displayNotification).not.toHaveBeenCalled()
  jest.mocked(beiSicht).mock.calls[0]?.[0](true)
  await gleich()
  expect(notifee.displayNotification).toHaveBeenCalledTimes(1)
  await dienstStoppen()
})

test('the service’s task lasts as long as its call, and not at all where that is over before it begins', async () => {
  jest.mocked(sichtbar).mockReturnValue(true)
  await starten()
  let laeuft = true
  aufgabe()?.then(() => (laeuft = false))
  await gleich()
  expect(laeuft).toBe(true)
  await dienstStoppen()
  await gleich()
  expect(laeuft).toBe(false)

  await starten()
  await dienstStoppen()
  await aufgabe()
})
