import { umgebung } from './umgebung'

jest.mock('./eigenesBild', () => jest.requireActual('./eigenesBild.web'))
jest.mock('./zeigerRuhen', () => ({ zeigerRuhen: () => () => {} }))
jest.useFakeTimers()

test('near blocks are drawn one a frame, the nearest first; those that have gone far go together', () => {
  let melden = (_: { isIntersecting: boolean; target: object }[]) => {}
  Object.assign(globalThis, {
    IntersectionObserver: jest.fn((hoeren) => {
      melden = hoeren
      return { observe() {}, unobserve() {}, disconnect() {} }
    }),
    requestAnimationFrame: (bild: () => void) => setTimeout(bild, 16),
  })
  const stelle = (top: number) => ({ getBoundingClientRect: () => ({ top }), clientHeight: 100 })
  const { beobachten } = umgebung(stelle(0) as never)
  const gesehen: string[] = []
  const bloecke = [900, 50, 400].map(stelle)
  bloecke.forEach((block, i) => {
    beobachten(block as never, (nah) => gesehen.push(`${'abc'[i]} ${nah ? 'near' : 'far'}`))
  })
  const alle = (isIntersecting: boolean) => melden(bloecke.map((target) => ({ isIntersecting, target })))

  alle(true)
  const bilder = [1, 2, 3].map(() => {
    jest.advanceTimersByTime(16)
    return gesehen.join()
  })
  expect(bilder).toEqual(['b near', 'b near,c near', 'b near,c near,a near'])

  gesehen.length = 0
  alle(false)
  // One comes back before it had to go.
  melden([{ isIntersecting: true, target: bloecke[1] as object }])
  jest.advanceTimersByTime(100)
  expect(gesehen.join()).toBe('b near')
  jest.advanceTimersByTime(1000)
  expect(gesehen.join()).toBe('b near,a far,c far')
})
