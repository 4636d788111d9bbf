import type { KartenDaten } from '../../src/map/typen'
import { probe } from '../probe'
import { uhrStellen } from '../uhr'

const HIER = { lat: 46.94812, lon: 7.44744, kmh: 118, aktivitaet: 'zug' }
const STUNDE = 3600_000

afterEach(() => uhrStellen(0))

/** Lea is a friend of Mia's and Noah's, and nobody of Luca's. */
function freunde() {
  const { als, zustand, ...rest } = probe()
  const leute = { lea: als('lea'), mia: als('mia'), noah: als('noah'), luca: als('luca') }
  for (const an of ['mia', 'noah']) {
    zustand.friends.freundschaften[an] = { von: 'lea', an, gefragt: 1, seit: 1, eng: [] }
  }
  const teilen = (mit: object) =>
    leute.lea('PUT', '/me/karte/freigabe', {
      modus: 'alle',
      dauer: '1h',
      freunde: [],
      einwilligung: true,
      ...mit,
    })
  const melden = () => leute.lea('POST', '/me/karte/standort', HIER)
  /** Who finds Lea on their map. */
  async function wer(): Promise<string[]> {
    const da: string[] = []
    for (const [name, ruf] of Object.entries(leute)) {
      const { auf_karte = [] }: Partial<KartenDaten> = (await ruf('GET', '/me/karte')).daten
      if (auf_karte.some(({ user_id }) => user_id === 'lea')) da.push(name)
    }
    return da
  }
  return { ...leute, ...rest, als, zustand, teilen, melden, wer }
}

test('friends see about where somebody is, and only while they share', async () => {
  const { lea, mia, teilen, melden, wer, zustand } = freunde()
  expect((await melden()).status).toBe(409)
  expect((await teilen({ einwilligung: false })).status).toBe(403)
  expect((await teilen({ modus: 'auswahl', freunde: ['luca'] })).status).toBe(400)
  await teilen({ modus: 'auswahl', freunde: ['mia', 'luca'] })
  await melden()
  expect(await wer()).toEqual(['mia'])
  const [zeile] = (await mia('GET', '/me/karte')).daten.auf_karte
  expect(zeile).toMatchObject({ lat: 46.95, lon: 7.45 })
  expect(zeile.bewegung).toBeUndefined()
  expect(JSON.stringify(zustand.map)).not.toContain('46.948')

  await lea('PUT', '/me/karte/bewegung', { an: true })
  await melden()
  expect((await mia('GET', '/me/karte')).daten.auf_karte[0].bewegung).toMatchObject({ art: 'zug', kmh: 120 })
  await teilen({})
  expect(await wer()).toEqual(['mia', 'noah'])
})

test.each([
  ['zu_fuss', 5.2, 'zu_fuss', undefined],
  ['steht', 3, 'steht', undefined],
  // On a train that has just left: the phone still says what it saw at the platform.
  ['steht', 60, 'fahrzeug', 60],
  ['zu_fuss', 60, 'fahrzeug', 60],
])('a phone that says "%s" at %i km/h shows %s', async (aktivitaet, kmh, art, gezeigt) => {
  const { lea, mia, teilen } = freunde()
  await teilen({})
  await lea('PUT', '/me/karte/bewegung', { an: true })
  await lea('POST', '/me/karte/standort', { ...HIER, aktivitaet, kmh })
  const { bewegung } = (await mia('GET', '/me/karte')).daten.auf_karte[0]
  expect([bewegung.art, bewegung.kmh]).toEqual([art, gezeigt])
})

type Freunde = ReturnType<typeof freunde>

test.each<[string, (alle: Freunde) => unknown, string[]]>([
  ['ghost mode', ({ teilen }) => teilen({ modus: 'geist' }), []],
  ['the end of the hour', () => uhrStellen(STUNDE), []],
  ["the map's consent withdrawn", ({ lea }) => lea('DELETE', '/me/karte/einwilligung'), []],
  ["the account's consent withdrawn", ({ lea }) => lea('DELETE', '/me/consents/standort'), []],
  ['a friendship ended', ({ lea }) => lea('DELETE', '/me/freundschaften/mia'), ['noah']],
  ['a block', ({ mia }) => mia('POST', '/me/freundschaften/lea/blockieren'), ['noah']],
  ['the sign-out of the device that told it', ({ lea }) => lea('POST', '/auth/logout'), []],
  ['a deletion asked for', ({ lea }) => lea('POST', '/me/loeschung', {}), []],
])('after %s the place is gone for whom it concerns', async (_, tun, bleibt) => {
  const alle = freunde()
  await alle.teilen({ modus: 'auswahl', freunde: ['mia', 'noah'] })
  await alle.melden()
  expect(await alle.wer()).toEqual(['mia', 'noah'])
  await tun(alle)
  expect(await alle.wer()).toEqual(bleibt)
  // Nothing is kept of it, and who is no friend any more is no longer chosen.
  const { ort, auswahl } = alle.zustand.map.freigaben.lea ?? {}
  expect(Boolean(ort)).toBe(bleibt.length > 0)
  if (bleibt.length) expect(auswahl).toEqual(bleibt)
})

test('another device’s sign-out leaves the place; whoever comes back before their account goes is seen once they stay', async () => {
  const { als, teilen, melden, wer } = freunde()
  await teilen({})
  await melden()
  await als('lea')('POST', '/auth/logout')
  expect(await wer()).toEqual(['mia', 'noah'])

  await als('lea')('POST', '/me/loeschung', {})
  const wieder = als('lea')
  const da = () => wieder('POST', '/me/karte/standort', HIER)
  await da()
  expect(await wer()).toEqual([])
  await wieder('DELETE', '/me/loeschung')
  await da()
  expect(await wer()).toEqual(['mia', 'noah'])
})

test('of two devices the phone counts, and one at home only once it has been silent', async () => {
  const { als, mia, zustand } = freunde()
  const laptop = als('lea')
  for (const sitzung of Object.values(zustand.auth.sitzungen).slice(-1)) sitzung.browser = true
  const [handy, zweites] = [als('lea'), als('lea')]
  const teilen = (ruf: typeof laptop) =>
    ruf('PUT', '/me/karte/freigabe', { modus: 'alle', dauer: '8h', einwilligung: true })
  const von = async (ruf: typeof laptop, lat: number) => {
    await ruf('POST', '/me/karte/standort', { lat, lon: 8 })
    return (await mia('GET', '/me/karte')).daten.auf_karte[0].lat
  }
  await teilen(laptop)
  expect([await von(laptop, 47), await von(handy, 46), await von(laptop, 47)]).toEqual([47, 46, 46])
  expect(await von(zweites, 45)).toBe(46)
  await teilen(zweites)
  expect([await von(zweites, 45), await von(handy, 46)]).toEqual([45, 45])
  uhrStellen(STUNDE / 6)
  expect(await von(laptop, 47)).toBe(47)
})

/** People who show where they are, to all their friends unless said otherwise, and what somebody sees of them. */
function draussen() {
  const { als, mitglied, zustand } = probe()
  const dorthin = async (wer: string, lat = 46.95, modus = 'alle') => {
    const ruf = als(wer)
    const freigabe = { modus, dauer: 'immer', einwilligung: true, freunde: ['ben'] }
    await ruf('PUT', '/me/karte/freigabe', freigabe)
    await ruf('POST', '/me/karte/standort', { lat, lon: 7.45 })
  }
  const sieht = async (wer: string): Promise<number[]> =>
    (await als(wer)('GET', '/me/karte/wolken')).daten.zellen.map(({ lat }: { lat: number }) => lat)
  const echte = (...leute: string[]) => {
    for (const [i, wer] of leute.entries())
      mitglied(wer, {
        nummer: `+4179111110${i}`,
        konto: { selfie_verifiziert: true, telefon_bestaetigt: true },
      })
  }
  return { als, mitglied, zustand, dorthin, sieht, echte }
}

test('a cloud stands above three people, for others than them, once an hour', async () => {
  const { als, dorthin, sieht, echte } = draussen()
  echte('lea', 'mia', 'noah', 'tim')
  for (const wer of ['lea', 'mia']) await dorthin(wer)
  expect(await sieht('tim')).toEqual([])
  await dorthin('noah')
  expect(await sieht('tim')).toEqual([])
  uhrStellen(STUNDE)
  expect([await sieht('tim'), await sieht('lea')]).toEqual([[46.975], []])
  await als('noah')('PUT', '/me/karte/freigabe', { modus: 'aus' })
  expect(await sieht('tim')).toEqual([])
})

test('nobody is found by accounts that are made for it, nor by two people who go from town to town', async () => {
  // In the morning, as each day counts by itself.
  const morgen = 29 * STUNDE - (Date.now() % (24 * STUNDE))
  uhrStellen(morgen)
  const { mitglied, zustand, dorthin, sieht, echte } = draussen()
  echte('anna', 'eva', 'tom')
  zustand.friends.freundschaften.anna = { von: 'anna', an: 'ben', gefragt: 1, seit: 1, eng: [] }
  // Twenty free accounts around her.
  await dorthin('anna')
  for (let i = 0; i < 20; i++) {
    mitglied(`frei${i}`, { konto: { selfie_verifiziert: i % 2 === 0, telefon_bestaetigt: i % 2 === 1 } })
    await dorthin(`frei${i}`)
  }
  expect(await sieht('frei0')).toEqual([])

  // Two real ones look for her, whom she has not chosen to show herself to.
  const gefunden: number[] = []
  for (let stunde = 1; stunde <= 8; stunde++) {
    uhrStellen(morgen + stunde * STUNDE)
    const stadt = 46.15 + 0.1 * stunde
    for (const wer of ['eva', 'tom']) await dorthin(wer, stadt)
    await dorthin('anna')
    gefunden.push(...(await sieht('frei0')))
  }
  expect(gefunden).toEqual([])
})
