import { app } from '../../app/app'
import { TAG } from '../../bremsen'
import { uhrStellen } from '../../uhr'
import { geplant } from '../geplant'

const STUNDE = 3600_000

// Noon, when no night holds anything back.
beforeEach(() => uhrStellen(Date.parse('2027-06-01T10:00:00Z') - Date.now()))
afterEach(() => uhrStellen(0))

const halt = (nr: number, name: string, lat: number, lon: number, mehr = {}) => ({
  ...{ nr, name, lat, lon, typ: 'halt', etappe: 1 },
  ...mehr,
})

/** Tim leads from Lucerne over the Rigi to Schwyz, in two days; Anna and Ben come along, Ben without his name. */
async function aufTour(eines = {}) {
  const alle = geplant({
    ...{ art: 'tour', plaetze: 5, punkt: [47.05, 8.31], genau: true, treffpunkt: 'Luzern' },
    zwischenhalte: [
      halt(1, 'Rigi', 47.06, 8.49, { typ: 'nacht' }),
      halt(2, 'Schwyz', 47.02, 8.65, { typ: 'ziel', etappe: 2 }),
    ],
    ...eines,
  })
  await alle.mitmachen('anna', { zeigen: true })
  await alle.mitmachen('ben')
  const seiten = app(alle.lager)
  /** The page behind the one-time link, by the browser that it has signed in. */
  const browser = async (wer: string) => {
    const { url } = (await alle.als(wer)('POST', '/auth/einmal-link', { ziel: '/erlebnis?id=see' })).daten
    const { koepfe } = await alle.als()('GET', new URL(url).pathname)
    const headers = { Cookie: koepfe.get('set-cookie')?.split(';')[0] ?? '' }
    return async (method: string, weg: string, body?: object) => {
      const antwort = await seiten.request(weg, { method, headers, body: body && JSON.stringify(body) })
      return { status: antwort.status, daten: await antwort.text() }
    }
  }
  const live = async (wer: string) => (await alle.als(wer)('GET', '/me/erlebnisse/see/live')).daten
  return { ...alle, browser, live }
}

const ORT = { id: 'see', lat: 47.055, lon: 8.4, beginnt: true }

test('a tour tells how far it leads, as straight lines, once its places are known', async () => {
  const { als, zustand } = await aufTour()
  const route = async () => (await als('cleo')('GET', '/me/erlebnisse/see')).daten.route
  expect(await route()).toMatchObject({
    ...{ voll: true, luftlinie: true, modus: 'wandern' },
    etappen: [{ nr: 1, nacht: 'Rigi' }, { nr: 2 }],
  })
  const { km, etappen } = await route()
  expect(km).toBeCloseTo(etappen[0].km + etappen[1].km, 0)
  const see = zustand.experiences.erlebnisse.see
  see?.zwischenhalte?.push({ nr: 3, name: 'Irgendwo', typ: 'ziel', etappe: 2 })
  expect(await route()).toMatchObject({ voll: false })
})

test('those on the way see each other on the map from the morning on, each under the name they have there', async () => {
  const { browser, live, spaeter, als } = await aufTour()
  const [anna, ben, cleo] = [await browser('anna'), await browser('ben'), await browser('cleo')]
  expect((await anna('GET', '/erlebnis?id=see')).daten).toContain('An den See')
  expect((await cleo('GET', '/erlebnis?id=see')).status).toBe(302)
  expect((await als()('GET', '/erlebnis?id=see')).status).toBe(302)
  expect((await anna('POST', '/tour/live', ORT)).status).toBe(409)
  expect(await live('anna')).toMatchObject({ aktiv: false, leute: [] })

  spaeter(3 * TAG - 2 * STUNDE)
  for (const wer of [anna, ben]) expect((await wer('POST', '/tour/live', ORT)).status).toBe(200)
  expect((await cleo('POST', '/tour/live', ORT)).status).toBe(409)
  const { leute, ich_teile } = await live('anna')
  expect([leute.length, leute[0].name, ich_teile]).toEqual([2, 'Anna', true])
  const bild = (await anna('GET', '/tour/karte?id=see&b=360&h=400')).daten
  expect(bild).toContain(leute[1].name)
  expect(JSON.stringify([leute, bild])).not.toMatch(/\bben\b/i)
  expect((await live('cleo')).leute).toEqual([])
  // Who thinks about coming along sees where it leads, and nobody on it.
  expect((await cleo('GET', '/erlebnis?id=see&karte=1')).daten).toContain('An den See')
  expect((await cleo('GET', '/tour/karte?id=see&b=360&h=400')).daten).not.toContain('class="name"')
})

test('those on a tour whose places no list knows still find each other', async () => {
  const { als, browser, live, spaeter } = await aufTour({
    ...{ punkt: [47.05, 8.31], genau: undefined, treffpunkt: 'Bei der Eiche' },
    zwischenhalte: [{ nr: 1, typ: 'ziel', etappe: 1, name: 'Gipfelkreuz' }],
  })
  const karte = async (wer: string) => Boolean((await als(wer)('GET', '/me/erlebnisse/see')).daten.route)
  expect([await karte('anna'), await karte('cleo')]).toEqual([true, false])
  spaeter(3 * TAG)
  const [anna, ben] = [await browser('anna'), await browser('ben')]
  const bild = async () => (await anna('GET', '/tour/karte?id=see&b=360&h=400')).daten
  expect(await bild()).not.toContain('<svg')
  expect((await ben('POST', '/tour/live', ORT)).status).toBe(200)
  expect(await bild()).toContain('class="name"')
  expect((await live('anna')).leute).toHaveLength(1)
})

test('a block ends it between the two, and tells nobody which alias the other has', async () => {
  const { browser, live, spaeter, als } = await aufTour()
  spaeter(3 * TAG)
  for (const wer of ['anna', 'ben']) await (await browser(wer))('POST', '/tour/live', ORT)
  await als('anna')('POST', '/me/blockieren/ben')
  const [annas, bens] = [await live('anna'), await live('ben')]
  expect([annas.leute.length, bens.leute.length, bens.leute[0].ich]).toEqual([2, 1, true])
})

test('who has no net for a while is nowhere meanwhile, and found again without a tap', async () => {
  const { browser, live, spaeter } = await aufTour()
  const anna = await browser('anna')
  spaeter(3 * TAG)
  await anna('POST', '/tour/live', ORT)
  spaeter(3 * 60_000)
  expect((await live('tim')).leute).toEqual([])
  expect((await anna('POST', '/tour/live', { ...ORT, beginnt: false })).status).toBe(200)
  expect((await live('tim')).leute).toHaveLength(1)
})

type Tour = Awaited<ReturnType<typeof aufTour>>

test.each<[string, (alle: Tour & { anna: Awaited<ReturnType<Tour['browser']>> }) => unknown]>([
  ['ends it in the app', ({ als }) => als('anna')('DELETE', '/me/erlebnisse/see/live')],
  ['leaves', ({ tun }) => tun('anna', 'verlassen')],
  ['closes the page', ({ anna }) => anna('POST', '/tour/ende?id=see')],
  ['has come home', ({ spaeter }) => spaeter(9 * STUNDE)],
  ['is blocked', ({ als }) => als('tim')('POST', '/me/blockieren/anna')],
])('nobody finds who %s, and the page does not go on telling', async (_, enden) => {
  const alle = await aufTour()
  const anna = await alle.browser('anna')
  alle.spaeter(3 * TAG)
  await anna('POST', '/tour/live', ORT)
  expect((await alle.live('tim')).leute).toHaveLength(1)
  await enden({ ...alle, anna })
  expect((await alle.live('tim')).leute).toEqual([])
  expect((await anna('POST', '/tour/live', { ...ORT, beginnt: false })).status).toBeGreaterThan(400)
  expect((await alle.live('tim')).leute).toEqual([])
})

test('the date of what is protected goes into the calendars of those alone who may know of it', async () => {
  const offen = await aufTour()
  expect((await offen.als()('GET', '/erlebnis?id=see&ics=1')).daten).toContain('SUMMARY:An den See')
  const { als, browser } = await aufTour({ raum: 'gesundheit' })
  expect((await als()('GET', '/erlebnis?id=see&ics=1')).status).toBe(404)
  const { daten } = await (await browser('anna'))('GET', '/erlebnis?id=see&ics=1')
  expect(daten).toContain('SUMMARY:VELUN-Treffen')
  expect(daten).not.toContain('See')
})
