import { bildlage } from './masse'

test.each([
  ['a tall one fills its box from the middle', { width: 100, height: 400 }, false, [100, 400, 0, -150]],
  ['a wide one too', { width: 400, height: 100 }, false, [400, 100, -150, 0]],
  ['whole, a tall one has room beside it', { width: 100, height: 400 }, true, [25, 100, 37.5, 0]],
  ['one of unknown size fills its box', {}, true, [100, 100, 0, 0]],
])('%s', (_, bild, ganz, [w, h, left, top]) =>
  expect(bildlage(bild, { w: 100, h: 100 }, ganz)).toEqual({ w, h, left, top }),
)
