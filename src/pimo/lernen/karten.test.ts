import type { Vorschlagskarte } from '../typen'
import { ohneRaum, raumZiel } from './karten'

const raum = (name: string, neu = false) => ({ raum: name, text: name, n: 3, neu })
const bio: Vorschlagskarte = {
  art: 'bio',
  ziel_id: 'r',
  text: '',
  app_ziel: '/raum/{raum}',
  raeume: [raum('wandern'), raum('velo'), raum('jassen', true)],
}

test('a room leads to its talk, a new one to all rooms', () => {
  expect(raumZiel(bio, raum('a b/c'))).toBe('/raum/a%20b%2Fc')
  expect(raumZiel(bio, raum('jassen', true))).toBe('/(tabs)/raeume')
  expect(raumZiel(bio)).toBe('/(tabs)/raeume')
})

test('rooms go one by one, and the last one takes the card along', () => {
  const einer = ohneRaum(ohneRaum([bio], bio, 'wandern'), bio, 'wandern')
  expect(einer.map(({ raeume }) => raeume?.length)).toEqual([2])
  const [rest = bio] = [{ ...bio, raeume: [raum('velo')] }]
  expect(ohneRaum([rest], rest, 'velo')).toEqual([])
})
