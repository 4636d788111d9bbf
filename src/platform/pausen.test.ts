import { pausen } from './pausen'

test('lets the screen draw while much is done, though not after each part', async () => {
  let jetzt = 0
  jest.spyOn(performance, 'now').mockImplementation(() => jetzt)
  const bild = jest.spyOn(globalThis, 'setTimeout')
  const pause = pausen()
  for (let teil = 0; teil < 40; teil++) {
    jetzt++
    await pause()
  }
  expect(bild).toHaveBeenCalledTimes(5)
})
