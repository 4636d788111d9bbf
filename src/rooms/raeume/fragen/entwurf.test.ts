import type { Themenfrage } from '../../typen'
import { gewaehlt, zuSpeichern } from './entwurf'

const frage = (id: string, art: Themenfrage['art']): Themenfrage => ({ id, art })

test('a tap chooses, a second one takes back; of one choice the next replaces the last', () => {
  const [einzel, mehrfach] = [frage('a', 'einzel'), frage('b', 'mehrfach')]
  expect(gewaehlt(einzel, 'x', 'y')).toBe('y')
  expect(gewaehlt(einzel, 'x', 'x')).toBeUndefined()
  expect(gewaehlt(mehrfach, ['x'], 'y')).toEqual(['x', 'y'])
  expect(gewaehlt(mehrfach, ['x', 'y'], 'x')).toEqual(['y'])
})

test('what is left open, emptied or blank takes the old answer back', () => {
  const thema = {
    fragen: [frage('leer', 'einzel'), frage('alle_weg', 'mehrfach'), frage('tempo', 'einzel')],
    tiefer: [frage('blank', 'text'), frage('worte', 'text')],
  }
  const entwurf = {
    alle_weg: { w: [] },
    tempo: { w: 'zuegig' },
    blank: { t: '  ' },
    worte: { t: ' Erbrecht ' },
  }
  expect(zuSpeichern(thema, entwurf, true)).toEqual({
    leer: null,
    alle_weg: null,
    tempo: { w: 'zuegig', s: 'profil' },
    blank: null,
    worte: { t: 'Erbrecht', s: 'profil' },
  })
  expect(zuSpeichern(thema, entwurf, false).tempo).toEqual({ w: 'zuegig', s: 'matching' })
})
