import { probe } from '../probe'
import { meinProfil } from '../profile/meinProfil'
import { distanz, quadrat } from './ort'

const bei = (lat: number, lon: number) => ({ feld: quadrat({ lat, lon }) })

/** A grid as fine as places are kept. */
const ringsum = (lat: number, lon: number, grad: number, schritt = 0.01) => {
  const weiten = Array.from({ length: 2 * Math.round(grad / schritt) + 1 }, (_, i) => i * schritt - grad)
  return weiten.flatMap((hoch) =>
    weiten.map((quer) => ({ lat: Number((lat + hoch).toFixed(2)), lon: Number((lon + quer).toFixed(2)) })),
  )
}

test('whoever moves their own place around finds a member no closer than a square of 5 km', async () => {
  const { als, mitglied, zustand } = probe()
  for (const wer of ['lea', 'noah']) {
    mitglied(wer)
    meinProfil(zustand, wer).fotos = [{ id: 'f', datei: 'f', status: 'approved' }]
  }
  const [lea, noah] = [als('lea'), als('noah')]
  const wohnt = { lat: 46.95, lon: 7.45 }
  await noah('PUT', '/me/standort', { ...wohnt, enabled: true, radius_km: 0 })

  let moeglich = ringsum(wohnt.lat, wohnt.lon, 0.12)
  for (const hier of ringsum(47, 7.5, 0.3, 0.1)) {
    await lea('PUT', '/me/standort', { ...hier, enabled: true, radius_km: 0 })
    const { distanz_km } = (await lea('GET', '/me/fuer-dich/noah')).daten
    moeglich = moeglich.filter(
      ({ lat, lon }) => distanz(bei(hier.lat, hier.lon), bei(lat, lon)) === distanz_km,
    )
  }
  const spanne = (werte: number[]) => Math.max(...werte) - Math.min(...werte)
  expect(moeglich).toContainEqual(wohnt)
  expect(spanne(moeglich.map(({ lat }) => lat)) * 111).toBeGreaterThan(3)
  expect(spanne(moeglich.map(({ lon }) => lon)) * 76).toBeGreaterThan(3)
})

test('neighbours find each other within the smallest radius, wherever a square ends', () => {
  const fern = ringsum(46.95, 7.45, 0.2).filter(({ lat, lon }) =>
    [bei(lat + 0.01, lon), bei(lat, lon + 0.01), bei(lat + 0.01, lon + 0.01)].some(
      (dort) => (distanz(bei(lat, lon), dort) ?? 99) > 5,
    ),
  )
  expect(fern).toEqual([])
})
