import { probe } from '../../probe'

const PUNKTE = [
  { lat: 47, lon: 8 },
  { lat: 47.5, lon: 8.5 },
]
const GERADE = [
  [47, 8],
  [47.5, 8.5],
]

afterEach(() => {
  delete process.env.ROUTEN_DIENST
  jest.restoreAllMocks()
})

test('a tour’s way comes from the service, and is straight while that is missing or fails', async () => {
  const { als, mitglied } = probe()
  mitglied('lea')
  const weg = async () => (await als('lea')('POST', '/me/routen', { modus: 'velo', punkte: PUNKTE })).daten
  expect(await weg()).toEqual({ geometrie: GERADE, luftlinie: true })

  process.env.ROUTEN_DIENST = 'https://routen.example'
  const coordinates = [...PUNKTE, { lat: 47.6, lon: 8.6 }].map(({ lat, lon }) => [lon, lat])
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce(Response.json({ routes: [{ geometry: { coordinates } }] }))
    .mockResolvedValueOnce(Response.json({ code: 'NoRoute' }, { status: 400 }))
  expect(await weg()).toEqual({ geometrie: [...GERADE, [47.6, 8.6]], luftlinie: false })
  expect(fetch.mock.calls[0]?.[0]).toContain('/route/v1/cycling/8,47;8.5,47.5?')
  jest.spyOn(console, 'error').mockImplementation()
  expect(await weg()).toEqual({ geometrie: GERADE, luftlinie: true, hinweis: 'anbieter_fehler' })
})
