import { crc32 } from 'node:zlib'
import sharp, { type Sharp } from 'sharp'
import { app } from '../app/app'
import { finden } from '../finden'
import { probe } from '../probe'
import { demobildMalen } from '../saat/demofotos'
import { bestaetigen } from './echtheit/stand'
import { hauptfoto } from './hauptfoto'

const farbe = { r: 240, g: 190, b: 160 }
const bild = (breite = 800, hoehe = 1000) =>
  sharp({ create: { width: breite, height: hoehe, channels: 3, background: farbe } })

/** Approved photos by the ids "a", "b" and so on. */
const gespeichert = (anzahl: number) =>
  [...'abcdefghi'].slice(0, anzahl).map((id) => ({ id, datei: id, status: 'approved' as const }))

function form(inhalt: Uint8Array | string) {
  const daten = new FormData()
  daten.append('datei', new File([inhalt as BlobPart], 'foto.jpg', { type: 'image/jpeg' }))
  return daten
}

function anfang(mitglied = 'noah') {
  const { als, zustand, lager } = probe()
  const ruf = als(mitglied)
  const fotos = () => zustand.profile[mitglied]?.fotos ?? []
  fotos().splice(0)
  const hinzu = async (inhalt: Uint8Array | string) => ruf('POST', '/me/fotos', form(inhalt))
  return { als, zustand, lager, ruf, fotos, hinzu }
}

test('a new photo waits for its review, keeps no place data and is shown to others once approved', async () => {
  const { hinzu, als, zustand, lager, fotos } = anfang()
  const mitOrt = await bild()
    .withExif({ IFD0: { ImageDescription: 'Zuhause' }, IFD3: { GPSLatitude: '46/1 57/1 0/1' } })
    .jpeg()
    .toBuffer()
  expect(mitOrt.includes('Zuhause')).toBe(true)

  const { status, datei = '' } = { ...(await hinzu(mitOrt)).daten, ...fotos()[0] }
  expect(status).toBe('review')
  expect(hauptfoto(zustand, 'noah')).toBeNull()
  expect((await sharp(lager.dateien.lesen(datei)).metadata()).exif).toBeUndefined()

  Object.assign(fotos()[0] ?? {}, { status: 'approved' })
  expect(hauptfoto(zustand, 'noah')).toBe(datei)
  expect((await als('lea')('GET', `/profile/noah/fotos/${datei}`)).status).toBe(200)
})

test('a small file that would fill the memory is refused before it is decoded', async () => {
  const riesig = await bild(9, 9).png().toBuffer()
  riesig.writeUInt32BE(30_000, 16)
  riesig.writeUInt32BE(30_000, 20)
  riesig.writeUInt32BE(crc32(riesig.subarray(12, 29)), 29)
  expect((await anfang().hinzu(riesig)).status).toBe(413)
})

test.each([
  ['a text by the name of a picture', async () => 'Das ist kein Bild.'],
  ['a picture that broke off', async () => (await bild().jpeg().toBuffer()).subarray(0, 3000)],
  [
    'a drawing that could load other files',
    async () => '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>',
  ],
])('refuses %s', async (_, inhalt) => {
  const { hinzu, fotos } = anfang()
  const { status, daten } = await hinzu(await inhalt())
  expect([status, daten.fehler]).toEqual([415, expect.stringContaining('kein Bild')])
  expect(fotos()).toEqual([])
})

test.each([
  ['a strip that scaling would blow up', () => bild(20_000, 10)],
  ['a see-through picture', () => bild().ensureAlpha(0)],
])('shows %s in the shape of a photo', async (_, inhalt) => {
  const { hinzu, lager, fotos } = anfang()
  await hinzu(await inhalt().png().toBuffer())
  const foto = sharp(lager.dateien.lesen(fotos()[0]?.datei ?? ''))
  expect(await foto.metadata()).toMatchObject({ format: 'jpeg', width: 1200, height: 1500 })
  expect((await foto.stats()).channels[0]?.mean).toBeGreaterThan(230)
})

test('the same picture sent twice is one photo, an eleventh is too many', async () => {
  const { hinzu, fotos } = anfang()
  fotos().push(...gespeichert(9))
  const zehntes = await bild(80, 100).png().toBuffer()
  // Sent again before the first reply.
  const [eines, nochmal] = await Promise.all([hinzu(zehntes), hinzu(zehntes)])
  expect([eines.daten.id, nochmal.daten.id]).toEqual([fotos()[9]?.id, fotos()[9]?.id])
  expect((await hinzu(await bild(90, 100).png().toBuffer())).status).toBe(400)
  expect(fotos()).toHaveLength(10)
})

test('others see approved photos, unless they are signed out or one has blocked the other', async () => {
  const { als, lager, fotos } = anfang()
  fotos().push(...gespeichert(2))
  lager.dateien.schreiben('b', Buffer.from('Bild'))
  const sehen = async (wer?: string) => (await als(wer)('GET', '/profile/noah/fotos/b')).status
  expect([await sehen('lea'), await sehen()]).toEqual([200, 403])

  await als('noah')('POST', '/me/blockieren/lea')
  expect([await sehen('lea'), await sehen('mia')]).toEqual([404, 200])

  Object.assign(fotos()[1] ?? {}, { status: 'review' })
  expect(await sehen('mia')).toBe(404)
})

test('an order must hold every photo once', async () => {
  const { ruf, fotos } = anfang('lea')
  fotos().push(...gespeichert(3))
  const ordnen = (...ids: string[]) => ruf('PUT', '/me/fotos/reihenfolge', { ids })
  expect((await ordnen('c', 'a', 'b')).status).toBe(200)
  for (const falsch of [
    ['a', 'b'],
    ['a', 'a', 'b'],
    ['a', 'b', 'x'],
    ['a', 'b', 'c', 'c'],
  ]) {
    expect((await ordnen(...falsch)).status).toBe(409)
  }
  expect(fotos().map(({ id }) => id)).toEqual(['c', 'a', 'b'])
})

test('a new profile picture ends the selfie verification, another photo does not', async () => {
  const { ruf, fotos, zustand } = anfang()
  fotos().push(...gespeichert(2))
  Object.assign(zustand.mitglieder.noah?.konto ?? {}, { selfie_verifiziert: true })
  await ruf('PUT', '/me/consents/biometrie', { version: 'v1' })
  await ruf('DELETE', '/me/fotos/b')
  expect((await ruf('GET', '/me/verifikation')).daten).toEqual({ verifiziert: true })
  // The selfie was compared with "a": it holds again once that leads.
  fotos().push({ id: 'c', datei: 'c', status: 'approved' })
  const ordnen = async (...ids: string[]) => {
    await ruf('PUT', '/me/fotos/reihenfolge', { ids })
    return (await ruf('GET', '/me/verifikation')).daten.verifiziert
  }
  expect([await ordnen('c', 'a'), await ordnen('a', 'c')]).toEqual([false, true])
  await ruf('DELETE', '/me/fotos/c')
  const { verifikation_text } = (
    await ruf('PUT', '/me/fotos/a/ausschnitt', form(await bild().jpeg().toBuffer()))
  ).daten
  expect(verifikation_text).toMatch(/Selfie/)
  expect((await ruf('GET', '/me/verifikation')).daten).toEqual({
    verifiziert: false,
    wechsel_text: verifikation_text,
  })
  expect(fotos()).toEqual([expect.objectContaining({ id: 'a', status: 'review' })])
})

test('a company’s logo stands as its profile picture once reviewed; others may not have one', async () => {
  const { ruf, als, zustand, lager } = anfang('elif')
  Object.assign(zustand.profile.elif ?? {}, { firmenlogo: null })
  const logo = await bild().ensureAlpha(0.5).png().toBuffer()
  expect((await als('lea')('POST', '/me/firmenlogo', form(logo))).status).toBe(403)
  const { daten } = await ruf('POST', '/me/fotos', form(logo))
  expect(daten).toMatchObject({
    als_firmenlogo: true,
    firmenlogo: { darf: true, logo: true, in_pruefung: true },
  })
  expect(hauptfoto(zustand, 'elif')).toBeNull()
  await app(lager).request('/dev/logos/elif/ja', {
    method: 'POST',
    headers: { Origin: 'http://localhost', Host: 'localhost' },
  })
  expect(hauptfoto(zustand, 'elif')).toBe(daten.firmenlogo.id)
  await ruf('DELETE', '/me/firmenlogo')
  expect(hauptfoto(zustand, 'elif')).toBeNull()
})

test('PIMO looks at a photo only with consent, and tells a dark or blurred one', async () => {
  const { hinzu, ruf, lager, fotos } = anfang()
  await hinzu(await bild().jpeg().toBuffer())
  const { id = '', datei = '' } = { ...fotos()[0] }
  const befund = async (foto: Sharp) => {
    lager.dateien.schreiben(datei, await foto.jpeg().toBuffer())
    return (await ruf('POST', `/me/pimo/foto/${id}/feedback`)).daten
  }
  const klar = sharp(await demobildMalen('demo-1-0'))
  expect(await befund(klar.clone())).toMatchObject({ qualitaet: 'gut', zu_dunkel: false, unscharf: false })
  expect(await befund(klar.clone().linear(0.2))).toMatchObject({ qualitaet: 'mittel', zu_dunkel: true })
  expect(await befund(klar.clone().blur(6))).toMatchObject({ unscharf: true })
  await ruf('DELETE', '/me/consents/ki')
  expect((await ruf('POST', `/me/pimo/foto/${id}/feedback`)).status).toBe(403)
})

test('the approval of the first photo ends the wait for it, and says so once', async () => {
  const { zustand, lager, fotos } = anfang()
  fotos().push(...gespeichert(2).map((foto) => ({ ...foto, status: 'review' as const })))
  const pruefen = (id: string) =>
    app(lager).request(`/dev/fotos/${id}/gut`, {
      method: 'POST',
      headers: { Origin: 'http://localhost', Host: 'localhost' },
    })
  await pruefen('a')
  await pruefen('b')
  expect(Object.values(zustand.mitteilungen)).toMatchObject([
    { an: 'noah', daten: { art: 'foto', ziel: '/entdecken' } },
  ])
})

test('whoever tries a new profile picture that is refused is shown with the old one, and hears of it', async () => {
  const { ruf, zustand, lager, fotos } = anfang()
  fotos().push(...gespeichert(2))
  Object.assign(zustand.mitglieder.noah?.konto ?? {}, { selfie_verifiziert: true })
  fotos().push({ id: 'neu', datei: 'neu', status: 'review' })
  await ruf('PUT', '/me/fotos/reihenfolge', { ids: ['neu', 'a', 'b'] })
  const sichern = lager.beginnen()
  bestaetigen(zustand, finden(zustand.mitglieder, 'noah'))
  sichern()
  await app(lager).request('/dev/fotos/neu/niemand', {
    method: 'POST',
    headers: { Origin: 'http://localhost', Host: 'localhost' },
  })
  expect(fotos().map(({ id }) => id)).toEqual(['a', 'neu', 'b'])
  expect(zustand.mitglieder.noah?.konto.selfie_verifiziert).toBe(true)
  expect(Object.values(zustand.mitteilungen)).toMatchObject([{ an: 'noah', daten: { art: 'foto' } }])
})

test('whoever deletes the picture proven last is known by the one proven before', async () => {
  const { ruf, zustand, fotos } = anfang()
  fotos().push(...gespeichert(2))
  const konto = finden(zustand.mitglieder, 'noah').konto
  konto.selfie_verifiziert = true
  await ruf('PUT', '/me/fotos/reihenfolge', { ids: ['b', 'a'] })
  expect(konto.selfie_verifiziert).toBe(false)
  bestaetigen(zustand, finden(zustand.mitglieder, 'noah'))
  await ruf('DELETE', '/me/fotos/b')
  expect(konto.selfie_verifiziert).toBe(true)
})
