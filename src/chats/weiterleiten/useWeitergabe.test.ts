import { renderHook } from '@testing-library/react-native'
import { kenntnisMerken } from '@/shell/daten/senden/kenntnis'
import { useWeitergabe } from './useWeitergabe'

jest.mock('@/shell/konto/token', () => ({ tokenLesen: async () => 'geheim' }))

const AN = [
  { art: 'direkt', id: 'mia' },
  { art: 'gruppe', id: 'jass' },
] as const

/** A back end that doesn't know names; `kommtAn` tells of each try whether it gets there before its line breaks. */
function backend(kommtAn: boolean[]) {
  const gesendet: string[][] = []
  const letzte: Record<string, object> = { mia: { at: '1', von_mir: true, text: 'Hoi' } }
  global.fetch = (async (_: string, { body, method }: RequestInit) => {
    if (method === 'GET') {
      const chats = [
        { art: 'direkt', id: 1, chat_id: 'mia', letzte: letzte.mia },
        { art: 'gruppe', id: 2, kunden_id: 'jass', letzte: letzte.jass },
      ]
      return new Response(JSON.stringify({ chats }))
    }
    const ziele: string[] = JSON.parse(`${body}`).ziele.map(({ id }: { id: string }) => id)
    gesendet.push(ziele)
    const da = kommtAn.shift()
    if (da !== false)
      for (const id of ziele) letzte[id] = { at: `${gesendet.length + 1}`, von_mir: true, text: 'Hoi' }
    if (da !== undefined) throw new TypeError('Failed to fetch')
    return new Response('OK')
  }) as typeof fetch
  return gesendet
}

test.each([
  ['has arrived: none goes again', [true], [['mia', 'jass']]],
  [
    'has not: it goes again',
    [false],
    [
      ['mia', 'jass'],
      ['mia', 'jass'],
    ],
  ],
])('a message passed on, whose reply was lost, %s', async (_, kommtAn, erwartet) => {
  kenntnisMerken('')
  const gesendet = backend([...kommtAn])
  const { result } = await renderHook(() => useWeitergabe())
  await expect(result.current(7, AN)).rejects.toThrow()
  await result.current(7, AN)
  expect(gesendet).toEqual(erwartet)
  // By now everybody has it.
  expect(await result.current(7, AN)).toEqual({ ok: 2 })
  expect(gesendet).toEqual(erwartet)
})
