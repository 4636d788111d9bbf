import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'
import { orteSuchen } from './orte'

afterEach(() => uhrStellen(0))

test.each([
  ['genf', 'Genf GE, Schweiz'],
  ['Genève', 'Genève GE, Schweiz'],
  ['ginev', 'Ginevra GE, Schweiz'],
  ['st gallen', 'St. Gallen SG, Schweiz'],
  ['biel', 'Biel BE, Schweiz'],
  ['baden', 'Baden AG, Schweiz'],
  ['PARIS', 'Paris, Frankreich'],
  ['mailand', 'Mailand, Italien'],
  ['.*', undefined],
  ['  ', undefined],
])('"%s" finds %s first', (frage, anzeige) => {
  expect(orteSuchen(frage, 'CH', 'de')[0]?.anzeige).toBe(anzeige)
})

test('the home is kept to a kilometre and others read its town; the radius outlives it', async () => {
  const { als, mitglied, chat } = probe()
  mitglied('lea')
  chat(['lea', 'noah'], { art: 'match' })
  const [lea, noah] = [als('lea'), als('noah')]
  const profil = async () => (await lea('GET', '/me/profil')).daten
  const ort = async () => (await noah('GET', '/me/kontakt/lea')).daten.ort
  const setzen = (mehr: object) => lea('PUT', '/me/standort', { enabled: true, radius_km: 0, ...mehr })

  await lea('PUT', '/me/profil', { region: 'Bern' })
  await setzen({ lat: 46.75671, lon: 7.62913, region: 'Thun' })
  expect(await profil()).toMatchObject({ lat: 46.76, lon: 7.63, radius_km: 0, city: 'Thun', region: 'Bern' })
  expect(await ort()).toBe('Thun')

  await setzen({ lat: 46.76, lon: 7.63, radius_km: 25 })
  expect(await ort()).toBe('Thun')
  await setzen({ lat: 47.38, lon: 8.54 })
  expect(await ort()).toBe('Bern')

  await setzen({ enabled: false })
  expect(await profil()).toMatchObject({ location_enabled: false, radius_km: 0 })
  expect(await profil()).not.toHaveProperty('lat')

  for (const falsch of [
    { lat: 99, lon: 7 },
    { lat: 46, lon: 7, radius_km: 7 },
    { lat: 46, lon: 7, region: 'Ruf mich an: 079 111 11 01' },
  ]) {
    expect((await setzen(falsch)).status).toBe(400)
  }
  await lea('DELETE', '/me/consents/standort')
  expect((await setzen({ lat: 46, lon: 7 })).status).toBe(403)
})

test('a trip begins and ends by itself, and its days must be some', async () => {
  const { als } = probe()
  const lea = als('lea')
  uhrStellen(Date.parse('2027-05-01T10:00:00Z') - Date.now())
  const reisen = (date_from: string | null, date_to: string | null) =>
    lea('PUT', '/me/reise', { city: 'Paris', lat: 48.85, lon: 2.35, date_from, date_to, radius_km: 25 })
  for (const [von, bis] of [
    ['2027-02-30', null],
    ['3.5.2027', null],
    ['2027-05-09', '2027-05-08'],
    [null, '2027-04-30'],
  ] as const) {
    expect((await reisen(von, bis)).status).toBe(400)
  }
  expect((await reisen('2027-05-03', '2027-05-09')).status).toBe(200)
  expect((await lea('GET', '/me/profil')).daten).toMatchObject({
    travel_city: 'Paris',
    travel_from: '2027-05-03',
    travel_to: '2027-05-09',
  })
  await lea('DELETE', '/me/reise')
  expect((await lea('GET', '/me/profil')).daten).not.toHaveProperty('travel_city')
})
