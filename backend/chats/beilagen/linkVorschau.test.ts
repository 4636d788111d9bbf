import { probe } from '../../probe'

/** `fetch` would be how a typed address is reached. */
const geholt = jest.spyOn(globalThis, 'fetch')

test.each([
  ['https://www.sbb.ch/fahrplan?von=Bern', { titel: 'Fahrplan und Billette', domain: 'sbb.ch' }],
  ['https://www.sbb.ch@boese.example/', { domain: 'boese.example' }],
  ['http://127.0.0.1:8101/dev', { domain: '127.0.0.1' }],
  ['javascript:alert(1)', { leer: true }],
  ['nichts', { leer: true }],
])('the card of %s is %j, and nobody looks there', async (url, karte) => {
  const lea = probe().als('lea')
  expect((await lea('GET', `/me/link-vorschau?url=${encodeURIComponent(url)}`)).daten).toEqual(karte)
  expect(geholt).not.toHaveBeenCalled()
})

test('there are cards for members alone, and for none who switched them off', async () => {
  const { als } = probe()
  const weg = '/me/link-vorschau?url=https%3A%2F%2Fa.example'
  expect((await als()('GET', weg)).status).toBe(403)
  const lea = als('lea')
  await lea('PUT', '/me/profil', { link_vorschau: 0 })
  expect((await lea('GET', weg)).daten).toEqual({ aus: true })
})
