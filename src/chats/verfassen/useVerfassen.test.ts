import { act, renderHook } from '@testing-library/react-native'
import { api } from '@/shell/daten/api'
import { direktart } from '../direkt/direktart'
import type { Nachricht } from '../typen'
import { useVerfassen } from './useVerfassen'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
// Each test has an account of its own, without the drafts of the ones before.
let mockKonto = 0
jest.mock('@/shell/konto/KontoProvider', () => ({ useKonto: () => ({ token: `geheim ${mockKonto}` }) }))
beforeEach(() => {
  mockKonto++
})

const frage: Nachricht = { id: 7, at: '2027-01-01 10:00:00', von_mir: true, text: 'Samstg?' }

/** A composer whose calls wait until the test answers them; signals of typing are only counted. */
async function verfasser(id = 'a', entwurf?: string) {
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
  let nachrichten: Nachricht[] = []
  const { result, unmount, rerender } = await renderHook(
    (chat: string) =>
      useVerfassen({
        id: chat,
        entwurf,
        nachrichten,
        melden,
        art: direktart({
          id: chat,
          gratis: true,
          einfach: false,
          laden: async () => undefined,
          verlaufAendern: aendern,
          nachrichtAendern: aendern,
        }),
      }),
    { initialProps: id },
  )
  return {
    unmount,
    umziehen: rerender,
    laden: (...neue: Nachricht[]) => {
      nachrichten = neue
      return rerender(id)
    },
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
  expect(entwurf()).toMatchObject({ text: ' Gern ', antwortAuf: frage })
  expect(melden).toHaveBeenLastCalledWith('Keine Verbindung')
  await tun(({ senden }) => senden())
  const nachricht = { text: 'Gern', antwort_auf: 7, versand: expect.any(String) }
  expect(gesendet).toEqual(Array(2).fill(['POST', '/me/chats/a', nachricht]))
})

test('words whose send lost only its reply go as their message shows; changed ones are new', async () => {
  const { tun, scheitern, entwurf, gesendet, laden } = await verfasser()
  const senden = async (text: string) => {
    await tun(({ textSetzen }) => textSetzen(text))
    await tun(({ senden }) => senden())
    await scheitern()
    return gesendet.at(-1) as [string, string, { versand: string }]
  }
  const [, , { versand }] = await senden('Gern')
  await laden({ ...frage, id: 8, versand })
  expect(entwurf()).toEqual({ text: '' })
  await senden('Gern')
  expect(entwurf().text).toBe('Gern')
  expect((await senden('Gern!'))[2].versand).not.toBe(versand)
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

test('words stay with their chat: begun ones, and those that fail after it was left', async () => {
  const { tun, scheitern, unmount } = await verfasser()
  await tun(({ textSetzen }) => textSetzen('unterwegs'))
  await tun(({ senden }) => senden())
  await tun(({ textSetzen }) => textSetzen('angefan'))
  await unmount()
  expect((await verfasser('b')).entwurf().text).toBe('')
  const wieder = await verfasser()
  expect(wieder.entwurf().text).toBe('angefan')
  await wieder.tun(({ textSetzen }) => textSetzen(''))
  await scheitern()
  expect(wieder.entwurf().text).toBe('unterwegs')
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
  const { tun, antworten, scheitern, entwurf, aendern, gesendet } = await verfasser()
  await tun(({ textSetzen }) => textSetzen('angefangen'))
  await tun(({ bearbeiten }) => bearbeiten(frage))
  await tun(({ textSetzen }) => textSetzen('Samstag?'))
  await tun(({ senden }) => senden())
  expect(entwurf().text).toBe('angefangen')
  // A second tap was meant for the edit.
  await tun(({ senden }) => senden())
  await antworten({ text: 'Samstag?' })
  expect(gesendet).toEqual([['PATCH', '/me/nachrichten/7', { text: 'Samstag?' }]])
  expect(aendern.mock.calls[0][1](frage)).toMatchObject({ text: 'Samstag?', bearbeitet: true })

  await tun(({ textSetzen }) => textSetzen(''))
  await tun(({ bearbeiten }) => bearbeiten(frage))
  await tun(({ senden }) => senden())
  await scheitern()
  expect(entwurf()).toMatchObject({ text: 'Samstg?', bearbeitet: frage })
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
