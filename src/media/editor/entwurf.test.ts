import {
  ANFANG,
  geaendert,
  istLeer,
  mitInfo,
  mitSticker,
  mitStrich,
  mitText,
  mitWorten,
  ohne,
  overlayVon,
  zurueck,
} from './entwurf'
import { mitPunkt } from './mitPunkt'

const json = (...args: Parameters<typeof overlayVon>) => JSON.stringify(overlayVon(...args))

test('nothing over a picture is no record', () => {
  expect(overlayVon(ANFANG)).toBeUndefined()
  expect(istLeer({ ...ANFANG, weich: 4 })).toBe(false)
})

test('the record holds what was used, in its order and rounded', () => {
  let bild = mitStrich(ANFANG, '#ff4f7a', [[0.123456, 1]])
  bild = mitSticker(mitText(bild, ' Hoi ', '#ffffff'), 'emoji', '🎉')
  const [sticker] = bild.sticker
  bild = geaendert(bild, 'sticker', sticker?.nr ?? 0, { x: 0.33333, groesse: 1.23456, drehung: 12.34 })
  expect(json({ ...bild, filter: 'warm', rahmen: 'kino' })).toBe(
    '{"texte":[{"text":"Hoi","x":0.5,"y":0.3,"farbe":"#ffffff","groesse":1.2}],' +
      '"sticker":[{"art":"emoji","motiv":"🎉","x":0.333,"y":0.55,"groesse":1.235,"drehung":12.3}],' +
      '"striche":[{"farbe":"#ff4f7a","dicke":12,"punkte":[[0.1235,1]]}],"filter":"warm","rahmen":"kino"}',
  )
})

test('a sticker turned back, or by next to nothing, has no turn', () => {
  const bild = mitSticker(ANFANG, 'bild', 'herz')
  const nr = bild.sticker[0]?.nr ?? 0
  for (const drehung of [0, 0.04, -0.04]) {
    expect(json(geaendert(bild, 'sticker', nr, { drehung }))).not.toContain('drehung')
  }
})

test('texts come one below the other, and the later ones stay on the picture', () => {
  let bild = ANFANG
  for (const text of ['1', '2', '3', '4', '5', '6', '7', ' ']) bild = mitText(bild, text, '#ffffff')
  expect(bild.texte.map(({ y }) => Number(y.toFixed(2)))).toEqual([0.3, 0.38, 0.46, 0.54, 0.62, 0.7, 0.7])
})

test('an info sticker without words is none; a stamp stands askew', () => {
  expect(mitInfo(ANFANG, 'ort', 'digital', ' ')).toBe(ANFANG)
  expect(overlayVon(mitInfo(ANFANG, 'ort', 'stempel', 'Zürich'))?.sticker?.[0]).toMatchObject({
    drehung: -8,
    stil: 'stempel',
    text: 'Zürich',
  })
})

test('undo begins with the tool in hand', () => {
  const bild = mitSticker(mitText(mitStrich(ANFANG, '#ffffff', [[0, 0]]), 'Hoi', '#ffffff'), 'bild', 'herz')
  const zahl = ({ texte, sticker, striche }: typeof bild) =>
    [texte, sticker, striche].map((eine) => eine.length)
  expect(zahl(zurueck(bild, 'zeichnen'))).toEqual([1, 1, 0])
  expect(zahl(zurueck(bild, 'sticker'))).toEqual([1, 0, 1])
  expect(zahl(zurueck(bild, 'text'))).toEqual([0, 1, 1])
  expect(zahl(zurueck(zurueck(bild)))).toEqual([0, 1, 0])
  expect(ohne(bild, 'texte', bild.texte[0]?.nr ?? 0).texte).toEqual([])
})

test('a stroke of any length fits its record, from its beginning to its end', () => {
  let punkte: [number, number][] = [[0, 0]]
  for (let i = 1; i <= 1500; i++) punkte = mitPunkt(punkte, [i / 1500, 0])
  expect(punkte.length).toBeLessThanOrEqual(400)
  expect([punkte[0], punkte.at(-1)]).toEqual([
    [0, 0],
    [1, 0],
  ])
})

test('what is typed and not put onto the picture yet goes along, and is no reason to leave without a question', () => {
  const getippt = {
    ...ANFANG,
    worte: { text: 'Hoi', farbe: '#ff4f7a', stil: 'band' },
    ort: { text: 'Bern', stil: 'digital' },
  }
  expect(istLeer(getippt)).toBe(false)
  expect(overlayVon(getippt)).toMatchObject({
    texte: [{ text: 'Hoi', farbe: '#ff4f7a', stil: 'band' }],
    sticker: [{ motiv: 'ort', text: 'Bern' }],
  })
  // Once it lies there it goes along once.
  expect(overlayVon(mitWorten(getippt))?.texte).toHaveLength(1)
})
