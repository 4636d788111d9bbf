import type { ImagePickerAsset } from 'expo-image-picker'
import { mitgebracht, storyAuswahl } from './auswahl'

const foto: ImagePickerAsset = { uri: 'file:///a.jpg', type: 'image', width: 3, height: 4 }
const film = (duration: number): ImagePickerAsset => ({ ...foto, type: 'video', duration })

test.each([
  [[foto, film(30_500), film(40_000)], 30, 2, 'Nicht dabei: 1 Video(s) länger als 30 Sekunden'],
  [[film(40_000)], 30, 0, 'Nicht dabei: 1 Video(s)'],
  [[foto, foto], 1, 1, 'Höchstens 30 auf einmal — die ersten 30 sind drin.'],
  [[foto], 30, 1, ''],
])('of %j with room for %i come %i', (auswahl, platz, n, worte) => {
  const { neue, hinweis } = storyAuswahl(auswahl, platz)
  expect([neue.length, hinweis.startsWith(worte)]).toEqual([n, true])
  if (!worte) expect(hinweis).toBe('')
})

test('an address brings along files of this device alone', () => {
  const fremd = { ...foto, uri: 'https://example.com/a.jpg' }
  expect(mitgebracht(JSON.stringify([foto, fremd, null, 7, {}]))).toEqual([foto])
  for (const unlesbar of [undefined, '', '{', '{}', 'null']) expect(mitgebracht(unlesbar)).toEqual([])
})
