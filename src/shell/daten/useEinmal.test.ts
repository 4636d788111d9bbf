import { renderHook } from '@testing-library/react-native'
import { ApiFehler } from './ApiFehler'
import { kenntnisMerken } from './senden/kenntnis'
import { useEinmal } from './useEinmal'

test.each([
  ['looks for it where names mean nothing', '', ['eins', 'da']],
  ['sends it by the same name where that counts once', 'X-Velun-Vorgang', ['eins', 'eins']],
])('who tries again after a lost reply %s', async (_, kennt, wege) => {
  kenntnisMerken(kennt)
  const { result } = await renderHook(() => useEinmal())
  const namen: string[] = []
  const gegangen: string[] = []
  const versuchen = (grund?: ApiFehler) =>
    result.current(
      'ein Tisch',
      async (name) => {
        namen.push(name)
        gegangen.push('eins')
        if (grund) throw grund
        return 'neu'
      },
      async () => {
        gegangen.push('da')
        return 'da'
      },
    )
  await expect(versuchen(new ApiFehler(0, 'Keine Verbindung'))).rejects.toThrow()
  await versuchen()
  expect(gegangen).toEqual(wege)
  expect(new Set(namen).size).toBe(1)

  // What was refused is not there.
  gegangen.length = 0
  await expect(versuchen(new ApiFehler(409, 'Besetzt'))).rejects.toThrow()
  await versuchen()
  expect(gegangen.at(-1)).toBe('eins')
})
