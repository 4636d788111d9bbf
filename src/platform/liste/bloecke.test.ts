import { type Block, bloecke } from './bloecke'

const ab = (von: number, bis: number) => Array.from({ length: bis - von }, (_, i) => `${von + i}`)
const schneiden = (alle: string[], bisher: Block<string>[] = []) => bloecke(alle, (zeile) => zeile, bisher)

test('rows that come at either end leave all other blocks as they are', () => {
  const bisher = schneiden(ab(100, 131))
  const neue = schneiden(ab(70, 132), bisher)
  expect(neue.flatMap(({ zeilen }) => zeilen)).toEqual(ab(70, 132))
  for (const [i, block] of bisher.slice(0, -1).entries()) expect(neue.at(i - bisher.length)).toBe(block)
  // The last had room for one more, and keeps its name.
  expect(neue.at(-1)).toEqual({
    schluessel: bisher.at(-1)?.schluessel,
    zeilen: [...(bisher.at(-1)?.zeilen ?? []), '131'],
  })
})

test('a block outlives its first row; one that another row parts gives its name once', () => {
  const bisher = schneiden(ab(0, 16))
  expect(schneiden(ab(1, 16), bisher)[0]).toEqual({ schluessel: '0', zeilen: bisher[0]?.zeilen.slice(1) })

  const geteilt = schneiden([...ab(0, 8), 'x', ...ab(8, 10), 'y', ...ab(10, 16)], bisher)
  expect(geteilt.flatMap(({ zeilen }) => zeilen)).toHaveLength(18)
  expect(new Set(geteilt.map(({ schluessel }) => schluessel)).size).toBe(geteilt.length)
})
