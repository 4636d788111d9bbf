import { act, renderHook } from '@testing-library/react-native'
import { verwahrteTexte } from '@/platform/speicher/verwahrung'
import type { Auftrag } from '@/shell/ausgang/auftrag'
import { api } from '@/shell/daten/api'
import { kontofach } from '@/shell/konto/kontofach'
import { direktart } from '../direkt/direktart'
import type { Nachricht } from '../typen'
import { imFeld } from './entwurf'
import { useVerfassen } from './useVerfassen'

jest.mock('@/platform/speicher/verwahrung')
jest.mock('@/shell/daten/api', () => ({ api: jest.fn(async () => undefined) }))

const mockGesendet: Auftrag[] = []
jest.mock('@/shell/ausgang/ausgang', () => ({
  ausgang: {
    dazu(auftrag: Auftrag, mit: object) {
      mockGesendet.push(auftrag)
      return jest.requireMock('@/platform/speicher/verwahrung').verwahren(mit)
    },
  },
}))

// Each test has an account of its own, without the drafts of the ones before.
let mockKonto = 0
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ token: `geheim ${mockKonto}` }) }))
beforeEach(() => {
  mockKonto++
  mockGesendet.length = 0
  jest.mocked(api).mockClear()
})

const frage: Nachricht = { id: 7, at: '2027-01-01 10:00:00', von_mir: true, text: 'Samstg?' }
const nichts = async () => undefined

async function verfasser(id = 'a', entwurf?: string) {
  const { result, unmount, rerender } = await renderHook(
    (chat: string) =>
      useVerfassen({
        id: chat,
        entwurf,
        art: direktart({
          id: chat,
          name: 'Noah',
          gratis: true,
          einfach: false,
          laden: nichts,
          auffrischen: nichts,
          fixiertSetzen: nichts,
          nachrichtAendern: nichts,
        }),
      }),
    { initialProps: id },
  )
  return {
    unmount,
    umziehen: rerender,
    entwurf: () => imFeld(result.current.entwuerfe()),
    tun: (was: (verfassen: typeof result.current) => unknown) => act(async () => void was(result.current)),
  }
}

test('a text leaves trimmed, once, with what it answers', async () => {
  const { tun, entwurf } = await verfasser()
  await tun(({ textSetzen }) => textSetzen('  '))
  await tun(({ senden }) => senden())
  expect([entwurf().text, mockGesendet]).toEqual(['  ', []])
  await tun(({ antworten }) => antworten(frage))
  await tun(({ textSetzen }) => textSetzen(' Gern '))
  await tun(({ senden }) => {
    senden()
    senden()
  })
  expect(entwurf()).toEqual({ text: '' })
  const versand = mockGesendet[0]?.id
  expect(mockGesendet).toMatchObject([
    {
      reihe: 'a',
      ruf: { weg: '/me/chats/a', felder: { text: 'Gern', antwort_auf: 7, versand } },
      bild: { text: 'Gern', antwort: { von_mir: true, text: 'Samstg?' } },
    },
  ])
})

test('words stay with their chat, and the device keeps them until they are sent', async () => {
  const gehalten = async () => [...(await verwahrteTexte(kontofach(`geheim ${mockKonto}`))).values()]
  const { tun, unmount } = await verfasser()
  await tun(({ antworten }) => antworten(frage))
  await tun(({ textSetzen }) => textSetzen('angefan'))
  await unmount()
  expect((await verfasser('b')).entwurf().text).toBe('')
  const wieder = await verfasser()
  expect(wieder.entwurf().text).toBe('angefan')
  expect((await gehalten()).map((text) => JSON.parse(text))).toEqual([
    [{ text: 'angefan', antwortAuf: frage }],
  ])
  await wieder.tun(({ senden }) => senden())
  expect(await gehalten()).toEqual([])
})

test('a request that becomes a chat takes its words along', async () => {
  const { tun, umziehen, entwurf, unmount } = await verfasser('anf_1')
  await tun(({ textSetzen }) => textSetzen('Gern, wann'))
  await umziehen('c')
  expect(entwurf().text).toBe('Gern, wann')
  await unmount()
  expect((await verfasser('c')).entwurf().text).toBe('Gern, wann')
})

test('a text brought along comes before what was begun, and only once', async () => {
  const { tun, unmount } = await verfasser()
  await tun(({ textSetzen }) => textSetzen('angefangen'))
  await unmount()
  const erster = await verfasser('a', 'Alles Gute!')
  await erster.unmount()
  const zweiter = await verfasser('a', 'Alles Gute!')
  expect(zweiter.entwurf().text).toBe('Alles Gute!')
  await zweiter.tun(({ senden }) => senden())
  expect(zweiter.entwurf().text).toBe('angefangen')
})

test('an edit sets aside what was being written, and gives it back', async () => {
  const { tun, entwurf } = await verfasser()
  await tun(({ textSetzen }) => textSetzen('angefangen'))
  await tun(({ bearbeiten }) => bearbeiten(frage))
  await tun(({ textSetzen }) => textSetzen('Samstag?'))
  await tun(({ senden }) => senden())
  expect(entwurf().text).toBe('angefangen')
  // A second tap was meant for the edit.
  await tun(({ senden }) => senden())
  expect(mockGesendet).toMatchObject([
    {
      ruf: { method: 'PATCH', weg: '/me/nachrichten/7', felder: { text: 'Samstag?' } },
      bild: { id: 7, text: 'Samstag?' },
    },
  ])

  await tun(({ bearbeiten }) => bearbeiten(frage))
  await tun(({ loslassen }) => loslassen())
  expect(entwurf().text).toBe('angefangen')
})

test('the other side hears of typing at most every four seconds, and never while it is a request', async () => {
  jest.useFakeTimers()
  const signale = () => jest.mocked(api).mock.calls.map(([weg]) => weg)
  const { tun } = await verfasser()
  await tun(({ textSetzen }) => textSetzen('a'))
  await tun(({ textSetzen }) => textSetzen('ab'))
  jest.setSystemTime(Date.now() + 4001)
  await tun(({ textSetzen }) => textSetzen(''))
  expect(signale()).toEqual(['/me/chats/a/tippt'])
  await tun(({ textSetzen }) => textSetzen('b'))
  expect(signale()).toHaveLength(2)

  const anfrage = await verfasser('anf_1')
  await anfrage.tun(({ textSetzen }) => textSetzen('a'))
  expect(signale()).toHaveLength(2)
  jest.useRealTimers()
})
