import { gewaehlt } from '@/media/senden/gewaehlt'
import {
  geaendert,
  kommMit,
  LEER,
  mitMedien,
  mitSticker,
  mitText,
  ohneDiesen,
  stickerAus,
  verschoben,
} from './entwurf'

const medien = (n: number, von = 0) =>
  Array.from({ length: n }, (_, i) => gewaehlt({ uri: `${von + i}`, type: 'image', width: 3, height: 4 }))
const orte = ({ teile }: typeof LEER) => teile.map(({ medium }) => medium.uri).join('')
const worte = (text: string) => ({ text, farbe: '#ffffff', groesse: 1 })

test('a series grows to thirty; what comes along lies on the first alone, and the first new one shows', () => {
  const eins = mitMedien(LEER, medien(1), [kommMit('7')])
  const viele = mitMedien(eins, medien(30, 1), [kommMit('8')])
  expect([eins.teile.length, viele.teile.length, viele.stelle]).toEqual([1, 30, 1])
  expect(viele.teile.map(({ sticker }) => sticker.length).slice(0, 3)).toEqual([1, 0, 0])
  expect(mitMedien(viele, medien(1))).toEqual(viele)
})

test('the one on the canvas moves and goes with all that lies on it', () => {
  const drei = mitMedien(LEER, medien(3))
  const beschriftet = geaendert(drei, (teil) => ({ ...teil, beschriftung: 'Hoi' }))
  const hinten = verschoben(verschoben(verschoben(beschriftet, 1), 1), 1)
  expect([orte(hinten), hinten.stelle, hinten.teile[2]?.beschriftung]).toEqual(['120', 2, 'Hoi'])
  const weg = ohneDiesen(hinten)
  expect([orte(weg), weg.stelle, weg.teile.some(({ beschriftung }) => beschriftung)]).toEqual([
    '12',
    1,
    false,
  ])
  expect(ohneDiesen(ohneDiesen(weg))).toEqual(LEER)
})

test('a text keeps its place when it changes, and goes with its words', () => {
  const [leer] = mitMedien(LEER, medien(1)).teile
  if (!leer) throw new Error()
  const einer = mitText(leer, -1, worte(' Hoi '))
  expect(einer.texte).toEqual([{ ...worte('Hoi'), x: 0.5, y: 0.4 }])
  const gezogen = { ...einer, texte: einer.texte.map((e) => ({ ...e, x: 0.1 })) }
  expect(mitText(gezogen, 0, worte('Ade')).texte).toEqual([{ ...worte('Ade'), x: 0.1, y: 0.4 }])
  for (const nr of [-1, 0]) expect(mitText(gezogen, nr, worte(' ')).texte).toHaveLength(nr ? 1 : 0)
})

test('there is one poll and one outing on a story, but as many questions as one likes', () => {
  const [teil] = mitMedien(LEER, medien(1), [kommMit('1')]).teile
  const optionen = ['Berg', ' ', 'See']
  const neue = [
    stickerAus('umfrage', { worte: 'Alt?', optionen }),
    stickerAus('umfrage', { worte: 'Neu?', optionen }),
    stickerAus('frage', { worte: 'Wer?', optionen: [] }),
    stickerAus('frage', { worte: 'Wann?', optionen: [] }),
    kommMit('2'),
  ]
  const alle = neue.reduce((bisher, s) => (bisher && s ? mitSticker(bisher, s) : bisher), teil)
  expect(alle?.sticker).toMatchObject([
    { umfrage: { frage: 'Neu?', optionen: ['Berg', 'See'] } },
    { frage: 'Wer?' },
    { frage: 'Wann?' },
    { erlebnis_id: '2' },
  ])
  expect(stickerAus('umfrage', { worte: 'Wohin?', optionen: ['Berg', ''] })).toBeUndefined()
  expect(stickerAus('ort', { worte: ' ', optionen: [] })).toBeUndefined()
})
