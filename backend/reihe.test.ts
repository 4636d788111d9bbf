import { reihe } from './reihe'

test('who sends many at once keeps the others waiting for one of them alone', async () => {
  const anDerReihe = reihe(1)
  const fertig: string[] = []
  const arbeit = (wer: string) => anDerReihe(wer, async () => void fertig.push(wer))
  await Promise.all([...Array.from({ length: 5 }, () => arbeit('viele')), arbeit('noah'), arbeit('mia')])
  expect(fertig.slice(0, 3)).toEqual(['viele', 'noah', 'mia'])
  expect(fertig).toHaveLength(7)
})

test('many accounts at one address leave a place to others', async () => {
  const anDerReihe = reihe(3)
  const ewig = jest.fn(() => new Promise(() => undefined))
  for (const konto of ['a', 'b', 'c', 'd']) void anDerReihe(konto, ewig, '10.0.0.1')
  await expect(anDerReihe('noah', async () => 'fertig', '10.0.0.2')).resolves.toBe('fertig')
  expect(ewig).toHaveBeenCalledTimes(2)
})

test('what fails gives its place on, and nobody waits in an endless row', async () => {
  const anDerReihe = reihe(1)
  await expect(anDerReihe('a', () => Promise.reject(new Error('kaputt')))).rejects.toThrow('kaputt')
  const stand = await Promise.allSettled(Array.from({ length: 310 }, () => anDerReihe('a', async () => 1)))
  expect(stand.filter(({ status }) => status === 'rejected')).toHaveLength(9)
})

test('so many pieces of one caller at once, whoever else is there', async () => {
  const anDerReihe = reihe(Infinity, 3)
  let zugleich = 0
  let hoechstens = 0
  const arbeit = async () => {
    hoechstens = Math.max(hoechstens, ++zugleich)
    await new Promise(setImmediate)
    zugleich--
  }
  const andere = jest.fn(arbeit)
  const viele = Promise.all(Array.from({ length: 10 }, () => anDerReihe('viele', arbeit)))
  await anDerReihe('noah', andere)
  expect(zugleich).toBeGreaterThan(0)
  await viele
  expect(hoechstens).toBe(4)
})
