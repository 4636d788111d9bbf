import { renderHook } from '@testing-library/react-native'
import { jaNein } from '../fragen/jaNein'
import { ApiFehler } from './ApiFehler'
import { kenntnisMerken } from './senden/kenntnis'
import { useEinmal } from './useEinmal'

jest.mock('../fragen/jaNein', () => ({ jaNein: jest.fn() }))

const VERLOREN = new ApiFehler(0, 'Keine Verbindung')

/** What goes out, by which name, and what is looked for. */
async function sender(kennt: string) {
  kenntnisMerken(kennt)
  const { result } = await renderHook(() => useEinmal())
  const gegangen: string[] = []
  const namen: string[] = []
  const versuchen = (was: string, grund?: ApiFehler) =>
    result.current(
      was,
      async (name) => {
        namen.push(name)
        gegangen.push(was)
        if (grund) throw grund
        return was
      },
      async () => {
        gegangen.push(`${was}?`)
        return `${was} von vorhin`
      },
    )
  return { gegangen, namen, versuchen }
}

test.each([
  ['looks for it where names mean nothing', '', ['Tisch', 'Tisch?']],
  ['sends it by the same name where that counts once', 'X-Velun-Vorgang', ['Tisch', 'Tisch']],
])('who tries again after a lost reply %s', async (_, kennt, wege) => {
  const { gegangen, namen, versuchen } = await sender(kennt)
  await expect(versuchen('Tisch', VERLOREN)).rejects.toThrow()
  await versuchen('Tisch')
  expect(gegangen).toEqual(wege)
  expect(new Set(namen).size).toBe(1)

  // What was refused is not there.
  gegangen.length = 0
  await expect(versuchen('Tisch', new ApiFehler(409, 'Besetzt'))).rejects.toThrow()
  await versuchen('Tisch')
  expect(gegangen.at(-1)).toBe('Tisch')
})

test.each([
  [false, 'Tisch von vorhin', ['Tisch', 'Tisch?']],
  [true, 'grosser Tisch', ['Tisch', 'Tisch?', 'grosser Tisch']],
])('who changes a word after a lost reply is asked about a second one: %s', async (beides, da, wege) => {
  jest.mocked(jaNein).mockResolvedValue(beides)
  const { gegangen, versuchen } = await sender('X-Velun-Vorgang')
  await expect(versuchen('Tisch', VERLOREN)).rejects.toThrow()
  expect(await versuchen('grosser Tisch')).toBe(da)
  expect(gegangen).toEqual(wege)
})
