import type { ImagePickerAsset } from 'expo-image-picker'
import { albumTeile, gewaehlt } from './gewaehlt'

const bild = (mit: Partial<ImagePickerAsset> = {}): ImagePickerAsset => ({
  uri: 'a',
  width: 4,
  height: 3,
  ...mit,
})
const film = (duration: number) => bild({ type: 'video', duration })

test('a video that is too long stays out, with its place in the choice', () => {
  const { teile, weg } = albumTeile([bild(), film(30_501), film(30_500)])
  expect(teile.map(({ name, art, dauer }) => [name, art, dauer])).toEqual([
    ['foto1.jpg', 'foto', 0],
    ['video3.mp4', 'video', 30.5],
  ])
  expect(weg).toEqual(['2: Ein Video im Chat darf höchstens 30 Sekunden lang sein.'])
})

test('of too many the first are taken', () => {
  const { teile, weg } = albumTeile(Array.from({ length: 31 }, () => bild()))
  expect([teile.length, weg]).toEqual([30, ['Höchstens 30 auf einmal — die ersten 30 sind gewählt.']])
})

test('a live photo is its film, in the size of the photo', () => {
  const live = bild({ mimeType: 'image/heic', pairedVideoAsset: { uri: 'b', width: 1, height: 1 } })
  expect(gewaehlt(live)).toEqual({
    uri: 'b',
    art: 'video',
    mime: 'video/mp4',
    dauer: 3,
    breite: 4,
    hoehe: 3,
    live: true,
    name: 'video1.mp4',
  })
  // Its film has sound: among several it is a photo.
  expect(albumTeile([live, bild()]).teile[0]).toMatchObject({ uri: 'a', art: 'foto', live: false })
})
