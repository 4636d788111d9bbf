import { fotoSticker, linsenLage, sucherZuFoto } from './linsenlage'

const KASTEN = { left: 100, top: 200, width: 200, height: 250 }
const augen = (lx: number, ly: number, rx: number, ry: number) => ({
  linkesAuge: { x: lx, y: ly },
  rechtesAuge: { x: rx, y: ry },
})

test.each([
  ['on the head', {}, { anker: 'scheitel' }, { x: 200, y: 170, w: 200, dreh: 0 }],
  [
    'below the eyes',
    augen(160, 290, 240, 290),
    { anker: 'augen', dy: 0.1 },
    { x: 200, y: 318, w: 200, dreh: 0 },
  ],
  [
    'on a face that leans',
    augen(160, 290, 240, 370),
    { anker: 'mitte', breite: 1.5 },
    { w: 300, dreh: Math.PI / 4 },
  ],
  ['by the roll alone', { roll: 30 }, { anker: 'augen' }, { x: 183.2, y: 280.9, dreh: -Math.PI / 6 }],
  ['upright on a mirrored face', augen(240, 290, 160, 292), { anker: 'mitte' }, { dreh: -0.025 }],
])('a lens sits %s', (_, gesicht, linse, soll) => {
  const lage = linsenLage({ ...KASTEN, ...gesicht }, linse)
  for (const [was, wert] of Object.entries(soll)) expect(lage[was as keyof typeof lage]).toBeCloseTo(wert, 1)
})

const FOTO = { breite: 1080, hoehe: 1920 }

test('on the photo it sits where it sat in the live picture', () => {
  const lage = sucherZuFoto({ x: 200, y: 170, w: 200, dreh: 0 }, { breite: 400, hoehe: 800 }, FOTO)
  expect(lage).toEqual({ x: 540, y: 408, w: 480, dreh: 0 })
  expect(fotoSticker(lage, FOTO, 'krone', 0.4)).toEqual({
    ...{ art: 'bild', motiv: 'krone', x: 0.5, y: 0.2125 },
    ...{ groesse: 1.11, drehung: 0 },
  })
})

test.each([
  [1.25, 0.4, undefined],
  [1.1, 0.4, 1],
  [0.5, 0, undefined],
])('at %f of the width, with a base of %f, it lies at %s', (anteil, basis, x) => {
  const lage = { x: anteil * FOTO.breite, y: 900, w: 300, dreh: 0 }
  expect(fotoSticker(lage, FOTO, 'krone', basis)?.x).toBe(x)
})
