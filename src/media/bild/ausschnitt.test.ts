import { ausschnitt, gefuellt, gezoomt, mittig } from './ausschnitt'

const bild = { breite: 4000, hoehe: 3000 }
const rahmen = { breite: 400, hoehe: 500 }

test('a wide picture begins with its middle in an upright frame', () => {
  const { x, breite, hoehe } = ausschnitt(bild, rahmen, mittig(bild, rahmen))
  expect([x, breite, hoehe].map(Math.round)).toEqual([800, 2400, 3000])
})

test('no drag and no zoom shows anything beside the picture', () => {
  let lage = mittig(bild, rahmen)
  for (const faktor of [9, 0.3, 1.7, 0.01, 2]) {
    lage = gezoomt(
      bild,
      rahmen,
      gefuellt(bild, rahmen, { ...lage, x: lage.x + 999, y: lage.y - 999 }),
      faktor,
    )
    const { x, y, breite, hoehe } = ausschnitt(bild, rahmen, lage)
    expect(Math.min(x, y)).toBeGreaterThan(-0.001)
    expect(x + breite).toBeLessThan(4000.001)
    expect(y + hoehe).toBeLessThan(3000.001)
    expect(breite / hoehe).toBeCloseTo(0.8)
  }
})

test('zooming keeps what is in the middle of the frame', () => {
  const mitte = ({ x, y, breite, hoehe }: ReturnType<typeof ausschnitt>) => [x + breite / 2, y + hoehe / 2]
  const vorher = gezoomt(bild, rahmen, mittig(bild, rahmen), 2)
  const nachher = gezoomt(bild, rahmen, vorher, 1.5)
  expect(mitte(ausschnitt(bild, rahmen, nachher))).toEqual(mitte(ausschnitt(bild, rahmen, vorher)))
})
