import sharp from 'sharp'
import { app } from '../../app/app'
import { lagerImSpeicher } from '../../lager/lager'
import { aufKachel } from './formen'
import { ortsnamen } from './namen'

const alles = app(lagerImSpeicher())

async function holen(weg: string) {
  const antwort = await alles.request(`http://velun.example${weg}`)
  return { antwort, bytes: Buffer.from(await antwort.arrayBuffer()) }
}

afterEach(() => {
  delete process.env.KACHELN
  jest.restoreAllMocks()
})

test('a tile has the lakes and names of its place', () => {
  const [z, x, y] = [10, 533, 360]
  const namen = aufKachel('namen', z, x, y).features.map(({ tags }) => tags?.name)
  expect(namen).toEqual(expect.arrayContaining(['Bern', 'Münsingen']))
  expect(aufKachel('seen', 8, 133, 90).features.length).toBeGreaterThan(0)
  // The sea has none.
  expect(aufKachel('land', z, 0, 0).features).toEqual([])
})

test('no two names lie on each other, and the capital comes before its suburbs', () => {
  const ab = (ort: string) => ortsnamen().find(({ text }) => text === ort)?.ab ?? 99
  expect(ab('Bern')).toBeLessThan(ab('Ittigen'))
  expect(new Set(ortsnamen().map(({ ab }) => ab)).size).toBeGreaterThan(5)
})

test.each<[string, string, number?]>([
  ['/karte/kachel/8/133/90.png', 'png'],
  ['/karte/kachel/8/133/90.png?dunkel=1', 'png'],
  ['/karte/satellit/8/133/90.jpg', 'jpeg'],
  ['/karte/satellit/8/133/90.jpg?fein=1', 'jpeg', 512],
])('%s is a picture', async (weg, format, width = 256) => {
  const { antwort, bytes } = await holen(weg)
  expect(antwort.headers.get('Cache-Control')).toContain('max-age')
  expect(await sharp(bytes).metadata()).toMatchObject({ format, width, height: width })
})

test.each(['/karte/kachel/3/8/0.png', '/karte/kachel/a/0/0.png', '/karte/vektor/19/0/0.pbf'])(
  '%s does not exist',
  async (weg) => {
    expect((await holen(weg)).antwort.status).toBe(404)
  },
)

test('phones find the font of all names, and whoever asks for a sign gets an answer', async () => {
  const stil = JSON.parse((await holen('/karte/vektor/stil/velun.json')).bytes.toString())
  const [schrift = ''] = Object.values<string>(stil['font-faces'])
  const { pathname } = new URL(schrift)
  // A font begins with this version.
  expect((await holen(pathname)).bytes.readUInt32BE(0)).toBe(0x00010000)
  const zeichen = stil.glyphs.replace('{fontstack}', 'Velun').replace('{range}', '0-255')
  expect((await holen(new URL(zeichen).pathname)).antwort.status).toBe(204)
})

test('the tiles of a service take the place of ours, and it is named', async () => {
  process.env.KACHELN = 'https://kacheln.example/{z}/{x}/{y}.png'
  const dienst = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('Bild'))
  expect((await holen('/karte/kachel/4/8/5.png')).bytes.toString()).toBe('Bild')
  expect(dienst.mock.calls[0]?.[0]).toBe('https://kacheln.example/4/8/5.png')
  expect((await holen('/karte/kachel/info')).bytes.toString()).toContain('© OpenStreetMap')
  expect((await holen('/karte/vektor/stil/velun.json')).bytes.toString()).toContain('/karte/kachel/{z}')
  dienst.mockImplementation(async () => new Response('', { status: 500 }))
  expect((await holen('/karte/kachel/4/8/6.png')).antwort.status).toBe(502)
})
