import { annehmen } from '@/calls/annehmen'
import { anrufAnstossen } from '@/calls/eingang/anstoss'
import { meldungWeg } from '@/platform/push/push'
import { ausgang } from '@/shell/ausgang/ausgang'
import { api } from '@/shell/daten/api'
import { fragen } from '@/shell/fragen/frage'
import { gehenNach, zielFolgen } from '@/shell/wege/zielFolgen'
import { pushAntworten } from './antworten'

jest.mock('@/calls/annehmen', () => ({ annehmen: jest.fn(), ablehnen: jest.fn() }))
jest.mock('@/calls/eingang/anstoss', () => ({ anrufAnstossen: jest.fn() }))
jest.mock('@/platform/push/push', () => ({
  gemeldete: async () => [],
  meldungWeg: jest.fn(),
  zahlAmIcon: jest.fn(),
}))
jest.mock('@/shell/ausgang/ausgang', () => ({ ausgang: { dazu: jest.fn() } }))
jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/daten/einstellungen', () => ({ WEBSITE: 'https://velun.example' }))
jest.mock('@/shell/fragen/frage', () => ({ fragen: jest.fn() }))
jest.mock('@/shell/wege/zielFolgen', () => ({ gehenNach: jest.fn(), zielFolgen: jest.fn(async () => {}) }))

let nummer = 0
const tippen = (daten: object, aktion = '', text = '') =>
  pushAntworten({ kennung: `${nummer++}`, aktion, text, daten })
const gerufen = () => jest.mocked(api).mock.calls.map(([weg, wie = 'GET']) => `${wie} ${weg}`)

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(api).mockResolvedValue({ anrufe: [{ anruf_id: '7' }] })
})

test('the tap that opened the app counts once, though it is told of twice', async () => {
  const tipp = { kennung: 'start', aktion: '', text: '', daten: { art: 'match' } }
  await Promise.all([pushAntworten(tipp), pushAntworten(tipp)])
  expect(zielFolgen).toHaveBeenCalledTimes(1)
  expect(meldungWeg).toHaveBeenCalledWith('start')
})

test('a call is taken from its notification, shown while it rings, and found in the list after that', async () => {
  await tippen({ art: 'anruf', anruf_id: 7 }, 'annehmen')
  expect([jest.mocked(annehmen).mock.calls, gerufen()]).toEqual([[[{ anruf_id: '7' }]], []])
  await tippen({ art: 'anruf', anruf_id: 7 })
  expect(anrufAnstossen).toHaveBeenCalledTimes(1)
  expect(gehenNach).toHaveBeenCalledWith('/(tabs)/matches')
  await tippen({ art: 'anruf', anruf_id: 8 })
  expect(jest.mocked(zielFolgen).mock.calls).toEqual([[{ ort: '/anrufe' }]])
})

test('a chat is read from its notification without opening it; where that fails, it opens', async () => {
  await tippen({ art: 'nachricht', match_id: 'c' }, 'gelesen')
  expect(gerufen()[0]).toBe('GET /me/chats/c?seite=1')
  expect(zielFolgen).not.toHaveBeenCalled()
  jest.mocked(api).mockRejectedValueOnce(new Error('Keine Verbindung'))
  await tippen({ art: 'nachricht', match_id: 'c' }, 'gelesen')
  expect(zielFolgen).toHaveBeenCalledTimes(1)
})

test('what was typed goes by the outbox, an empty answer opens the chat, and one without a chat is shown whole', async () => {
  await tippen({ art: 'gruppe', raum: 'k_4' }, 'antworten', ' Komme! ')
  expect(jest.mocked(ausgang.dazu).mock.calls[0]?.[0]).toMatchObject({
    reihe: 'raum k_4',
    ruf: { felder: { raum: 'k_4', text: 'Komme!' } },
  })
  await tippen({ art: 'nachricht', match_id: 'c' }, 'antworten', ' ')
  expect(ausgang.dazu).toHaveBeenCalledTimes(1)
  expect(zielFolgen).toHaveBeenCalledTimes(1)
  await tippen({ art: 'nachricht' }, 'antworten', 'Hallo?')
  expect(jest.mocked(fragen).mock.calls[0]?.[0]).toMatchObject({ titel: 'Nicht gesendet', text: '«Hallo?»' })
})
