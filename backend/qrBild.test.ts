import { create } from 'qrcode'
import sharp from 'sharp'
import { qrBild } from './qrBild'

test('the picture shows the code, with a light edge', async () => {
  const link = 'https://velun.example/f/LEA24'
  const { size, data } = create(link).modules
  const seite = size + 4
  const punkte = await sharp(qrBild(link))
    .resize(seite, seite, { kernel: 'nearest' })
    .toColourspace('b-w')
    .raw()
    .toBuffer()
  const gemeint = Array.from({ length: seite ** 2 }, (_, i) => {
    const [x, y] = [(i % seite) - 2, Math.floor(i / seite) - 2]
    return x >= 0 && x < size && y >= 0 && y < size && data[y * size + x] ? 0 : 255
  })
  expect([...punkte]).toEqual(gemeint)
})
