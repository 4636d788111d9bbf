import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { mitNachweis } from './mitNachweis'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))

/** The back end refuses the first requests with these states; answers with the puzzles that it was paid with. */
function backend(...absagen: number[]): string[] {
  const bezahlt: string[] = []
  let aufgaben = 0
  jest.mocked(api).mockImplementation(async (weg, _method, body) => {
    if (weg === '/auth/telefon/aufgabe') return { aufgabe: `a${++aufgaben}` }
    bezahlt.push((body as { aufgabe: string }).aufgabe)
    const status = absagen.shift()
    if (status) throw new ApiFehler(status, `Absage ${status}`)
    return 'gut'
  })
  return bezahlt
}

test('a refused puzzle is replaced once, unseen; any other refusal is told', async () => {
  let bezahlt = backend(400)
  expect(await mitNachweis('/x', {})).toBe('gut')
  expect(new Set(bezahlt).size).toBe(2)

  bezahlt = backend(400, 400)
  await expect(mitNachweis('/x', {})).rejects.toThrow('Absage 400')
  expect(bezahlt).toHaveLength(2)

  bezahlt = backend(429)
  await expect(mitNachweis('/x', {})).rejects.toThrow('Absage 429')
  expect(bezahlt).toHaveLength(1)
})
