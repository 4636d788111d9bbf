import { act, renderHook } from '@testing-library/react-native'
import { api } from '@/shell/api'
import type { Nachricht } from './typen'
import { useVerfassen } from './useVerfassen'

jest.mock('@/shell/api', () => ({ api: jest.fn() }))
jest.mock('@/shell/KontoProvider', () => ({ useKonto: () => ({ token: 'geheim' }) }))
jest.mock('@/shell/useFunktionen', () => ({ useFunktionen: () => ({ an: () => true }) }))

const frage: Nachricht = { id: 7, at: '2027-01-01 10:00:00', von_mir: true, text: 'Samstg?' }

/** A composer whose calls wait until the test answers them; signals of typing are only counted. */
async function verfasser(id = 'a') {
  const gesendet: unknown[] = []
  const offen: { gut: (mit?: unknown) => void; schlecht: (fehler: Error) => void }[] = []
  const signale: string[] = []
  jest.mocked(api).mockImplementation((weg, method, body) => {
    if (weg.endsWith('/tippt')) {
      signale.push(weg)
      return Promise.reject(new Error('egal'))
    }
    gesendet.push([method, weg, body])
    return new Promise((gut, schlecht) => offen.push({ gut, schlecht }))
  })
  const melden = jest.fn()
  const aendern = jest.fn()
  const { result, unmount } = await renderHook(() =>
    useVerfassen({ id, melden, nachrichtAendern: aendern, laden: async () => undefined }),
  )
  return {
    unmount,
    gesendet,
    signale,
    melden,
    aendern,
    entwurf: () => result.current.entwurf,
    tun: (was: (verfassen: typeof result.current) => unknown) => act(async () => void was(result.current)),
    antworten: (mit?: unknown) => act(async () => offen.shift()?.gut(mit)),
    scheitern: () => act(async () => offen.shift()?.schlecht(new Error('Keine Verbindung'))),
  }
}

test('a failed send puts words and quote back, and they can be sent again', async () => {
  const { tun, scheitern, entwurf, melden, gesendet } = await verfasser()
  await tun(({ antworten }) => antworten(frage))
  await tun(({ textSetzen }) => textSetzen(' Gern '))
  await tun(({ senden }) => {
    senden()
    senden()
  })
  expect(entwurf()).toEqual({ text: '' })
  await scheitern()
  expect(entwurf()).toEqual({ text: ' Gern ', antwortAuf: frage })
  expect(melden).toHaveBeenLastCalledWith('Keine Verbindung')
  await tun(({ senden }) => senden())
  expect(gesendet).toEqual(Array(2).fill(['POST', '/me/chats/a', { text: 'Gern', antwort_auf: 7 }]))
})

test('words typed meanwhile stay; those that failed wait until the composer is free', async () => {
  const { tun, scheitern, antworten, entwurf } = await verfasser()
  await tun(({ textSetzen }) => textSetzen('eins'))
  await tun(({ senden }) => senden())
  await tun(({ textSetzen }) => textSetzen('zwei'))
  await scheitern()
  expect(entwurf().text).toBe('zwei')
  await tun(({ senden }) => senden())
  await antworten()
  expect(entwurf().text).toBe('eins')
})

test('words that fail after the chat was left are there when it opens again', async () => {
  const { tun, scheitern, unmount } = await verfasser()
  await tun(({ textSetzen }) => textSetzen('unterwegs'))
  await tun(({ senden }) => senden())
  await unmount()
  await scheitern()
  expect((await verfasser('b')).entwurf().text).toBe('')
  expect((await verfasser()).entwurf().text).toBe('unterwegs')
  expect((await verfasser()).entwurf().text).toBe('')
})

test('an edit sets aside what was being written, and gives it back', async () => {
  const { tun, antworten, scheitern, entwurf, aendern, gesendet } = await verfasser()
  await tun(({ textSetzen }) => textSetzen('angefangen'))
  await tun(({ bearbeiten }) => bearbeiten(frage))
  await tun(({ textSetzen }) => textSetzen('Samstag?'))
  await tun(({ senden }) => senden())
  expect(entwurf().text).toBe('angefangen')
  await antworten({ text: 'Samstag?' })
  expect(gesendet).toEqual([['PATCH', '/me/nachrichten/7', { text: 'Samstag?' }]])
  expect(aendern.mock.calls[0][1](frage)).toMatchObject({ text: 'Samstag?', bearbeitet: true })

  await tun(({ textSetzen }) => textSetzen(''))
  await tun(({ bearbeiten }) => bearbeiten(frage))
  await tun(({ senden }) => senden())
  await scheitern()
  expect(entwurf()).toEqual({ text: 'Samstg?', bearbeitet: frage })
  await tun(({ loslassen }) => loslassen())
  expect(entwurf()).toEqual({ text: '' })
})

test('blanks alone are not sent, and stay', async () => {
  const { tun, entwurf, gesendet } = await verfasser()
  await tun(({ textSetzen }) => textSetzen('  '))
  await tun(({ senden }) => senden())
  expect([entwurf().text, gesendet]).toEqual(['  ', []])
})

test('the other side hears of typing at most every four seconds, and never while it is a request', async () => {
  jest.useFakeTimers()
  const { tun, signale } = await verfasser()
  await tun(({ textSetzen }) => textSetzen('a'))
  await tun(({ textSetzen }) => textSetzen('ab'))
  jest.setSystemTime(Date.now() + 4001)
  await tun(({ textSetzen }) => textSetzen(''))
  expect(signale).toEqual(['/me/chats/a/tippt'])
  await tun(({ textSetzen }) => textSetzen('b'))
  expect(signale).toHaveLength(2)

  const anfrage = await verfasser('anf_1')
  await anfrage.tun(({ textSetzen }) => textSetzen('a'))
  expect(anfrage.signale).toEqual([])
  jest.useRealTimers()
})
