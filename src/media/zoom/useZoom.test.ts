import { neuerZoom } from './useZoom'

const beruehrt = (...finger: [x: number, y: number][]) => {
  const touches = finger.map(([pageX, pageY]) => ({ pageX, pageY }))
  return { nativeEvent: { touches, ...touches[0] } } as never
}

function gezoomtes(mit: { doppel?: boolean; onZu?: () => void } = {}) {
  const onZoom = jest.fn()
  const zoom = neuerZoom(() => ({ breite: 300, hoehe: 400, doppel: true, onZoom, ...mit }))
  const lage = () => JSON.parse(JSON.stringify(zoom.transform))
  return { zoom, onZoom, lage }
}

test('after a pinch the finger left goes on without a jump', () => {
  const { zoom, onZoom, lage } = gezoomtes()
  zoom.griff(beruehrt([100, 200], [200, 200]))
  zoom.bewegen(beruehrt([50, 200], [250, 200]), { dx: 0, dy: 0 })
  const vorher = lage()
  expect(vorher[3].scale).toBe(2)
  zoom.bewegen(beruehrt([50, 200]), { dx: 70, dy: 5 })
  expect(lage()).toEqual(vorher)
  zoom.bewegen(beruehrt([60, 200]), { dx: 80, dy: 5 })
  expect(lage()[1].translateX).toBe(vorher[1].translateX + 10)
  expect(onZoom.mock.calls).toEqual([[true]])
  zoom.zurueck()
  expect(onZoom.mock.calls).toEqual([[true], [false]])
})

test('a pull down moves and closes only where it may', () => {
  const onZu = jest.fn()
  for (const mit of [{ onZu }, {}]) {
    const { zoom, lage } = gezoomtes(mit)
    zoom.griff(beruehrt([10, 10]))
    expect(zoom.bewegen(beruehrt([10, 140]), { dx: 0, dy: 130 })).toBe(false)
    expect(lage()[0].translateY).toBe('onZu' in mit ? 130 : 0)
    zoom.loslassen(beruehrt([10, 140]), { dx: 0, dy: 130 })
  }
  expect(onZu).toHaveBeenCalledTimes(1)
})

test('a tap at rest is the caller’s own where a double tap does nothing', () => {
  const tipp = (zoom: ReturnType<typeof neuerZoom>) => {
    zoom.griff(beruehrt([150, 200]))
    return zoom.loslassen(beruehrt([150, 200]), { dx: 0, dy: 0 })
  }
  expect(tipp(gezoomtes({ doppel: false }).zoom)).toBe(false)
  const { zoom } = gezoomtes()
  expect([tipp(zoom), tipp(zoom), zoom.gezoomt()]).toEqual([true, true, true])
  // The third tap begins anew.
  tipp(zoom)
  expect(zoom.gezoomt()).toBe(true)
})
