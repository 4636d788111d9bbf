import { offeneFragen } from './frage'
import { nachTippen } from './nachTippen'

const zuSpaet = Object.assign(new Error('The request is not allowed'), { name: 'NotAllowedError' })

test.each([
  { wahl: 'ja', ergebnis: 'geteilt', male: 2 },
  { wahl: 'nein', ergebnis: undefined, male: 1 },
])(
  'a browser that waited too long for a tap shares after another one: $wahl',
  async ({ wahl, ...erwartet }) => {
    const teilen = jest.fn(async () => 'geteilt').mockRejectedValueOnce(zuSpaet)
    const geteilt = nachTippen(teilen)
    await new Promise(setImmediate)
    offeneFragen()[0]?.antworten({ wahl, text: '' })
    expect(await geteilt).toBe(erwartet.ergebnis)
    expect(teilen).toHaveBeenCalledTimes(erwartet.male)
  },
)

test('any other failure is told, without a question', async () => {
  await expect(nachTippen(() => Promise.reject(new Error('Kaputt')))).rejects.toThrow('Kaputt')
  expect(offeneFragen()).toHaveLength(0)
})
