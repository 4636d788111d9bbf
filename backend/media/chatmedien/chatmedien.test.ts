import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { path as ffmpeg } from '@ffmpeg-installer/ffmpeg'
import sharp from 'sharp'
import type { VerlaufNeues } from '../../../src/chats/verlauf/typen'
import type { Medium } from '../../../src/media/typen'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'

afterEach(() => uhrStellen(0))

const TAG_MS = 24 * 3600_000

const bild = async (farbe = '#4488aa', width = 40, height = 30) =>
  new Blob([
    new Uint8Array(
      await sharp({ create: { width, height, channels: 3, background: farbe } })
        .png()
        .toBuffer(),
    ),
  ])

function formular(datei: Blob, texte: Record<string, string> = {}): FormData {
  const form = new FormData()
  form.append('datei', datei, 'foto.jpg')
  for (const [name, text] of Object.entries(texte)) form.append(name, text)
  return form
}

function zweiMitBild() {
  const gemacht = probe()
  const { als, chat, mitglied } = gemacht
  chat(['lea', 'noah'])
  mitglied('mia')
  const [lea, noah, mia] = [als('lea'), als('noah'), als('mia')]
  const weg = '/me/chats/lea-noah'
  const schicken = async (datei: Blob, texte?: Record<string, string>) =>
    (await lea('POST', `${weg}/medium`, formular(datei, texte))).daten.medium as Medium
  const letztes = async (wer: typeof lea): Promise<Medium> =>
    (await wer('GET', weg)).daten.nachrichten.at(-1).medium
  return { ...gemacht, lea, noah, mia, weg, schicken, letztes }
}

test('the other side sees that a photo is checked, then the photo; nobody else gets its bytes', async () => {
  const { lea, noah, mia, weg, schicken, letztes } = zweiMitBild()
  const medium = await schicken(await bild(), { text: ' Am See ', overlay: '{"filter":"warm","x":1}' })
  expect(medium).toMatchObject({ sichtbar: true, status: 'review', width: 40, overlay: { filter: 'warm' } })
  expect(medium.overlay).toEqual({ filter: 'warm' })
  expect(await letztes(noah)).toMatchObject({ sichtbar: false, status: 'review' })
  expect((await noah('GET', medium.url)).status).toBe(404)

  const { nachrichten, stand } = (await noah('GET', weg)).daten
  expect(nachrichten[0].text).toBe('Am See')
  uhrStellen(7000)
  // The poll after the review brings the message anew, as if it had changed.
  const neues: VerlaufNeues = (await noah('GET', `${weg}?nach=${nachrichten[0].id}&stand=${stand}`)).daten
  expect(neues.geaendert?.[0]?.medium).toMatchObject({ sichtbar: true, speichern: true })
  expect((await noah('GET', medium.url)).koepfe.get('Content-Type')).toBe('image/jpeg')
  for (const was of ['datei', 'datei?v=unscharf', 'link']) {
    expect((await mia('GET', `/me/chatmedien/${medium.id}/${was}`)).status).toBe(404)
  }

  await lea('DELETE', `/me/nachrichten/${nachrichten[0].id}?fuer=alle`)
  expect((await noah('GET', medium.url)).status).toBe(404)
})

test('a refused photo tells its sender why and is gone for the other', async () => {
  const { lea, noah, schicken, letztes } = zweiMitBild()
  const { url } = await schicken(await bild('#ff0000'))
  uhrStellen(7000)
  expect(await letztes(lea)).toMatchObject({ status: 'rejected', sichtbar: false })
  expect((await letztes(lea)).reason).toMatch(/Regeln/)
  expect(await letztes(noah)).toMatchObject({ entfernt: true, sichtbar: false })
  expect((await noah('GET', url)).status).toBe(404)
})

test('what opens once opens once: then its bytes and words are gone', async () => {
  const { lea, noah, weg, schicken, letztes, lager, zustand } = zweiMitBild()
  const { id, url } = await schicken(await bild(), { einmal: 'true', text: 'Nur für dich' })
  uhrStellen(7000)
  expect((await noah('GET', weg)).daten.nachrichten[0]).toMatchObject({
    ...{ text: '', medium: { worte: 'Nur für dich' } },
  })
  const datei = zustand.media.medien[id]?.dateien.ganz ?? ''
  expect((await noah('GET', `/me/chatmedien/${id}/link`)).status).toBe(404)
  expect((await noah('GET', url)).koepfe.get('Cache-Control')).toBe('no-store')
  expect((await lea('POST', `/me/chatmedien/${id}/gesehen`)).status).toBe(400)
  await noah('POST', `/me/chatmedien/${id}/screenshot`)
  expect((await noah('POST', `/me/chatmedien/${id}/gesehen`)).daten).toMatchObject({ geoeffnet: true })
  expect((await noah('GET', url)).status).toBe(404)
  expect(lager.dateien.lesen(datei)).toBeUndefined()
  expect(JSON.stringify([zustand.media.medien, zustand.chats.chats])).not.toContain('Nur für dich')
  expect(await letztes(lea)).toMatchObject({ geoeffnet: true, screenshot: true })
})

test('what opens once outlasts a bad line, and closes in the end whether the app says so or not', async () => {
  const { noah, schicken, letztes, lager, zustand } = zweiMitBild()
  const { id, url } = await schicken(await bild(), { einmal: 'true' })
  const datei = zustand.media.medien[id]?.dateien.ganz ?? ''
  const nach = async (ms: number) => {
    uhrStellen(ms)
    return (await noah('GET', url)).status
  }
  expect([await nach(TAG_MS), await nach(4 * TAG_MS)]).toEqual([200, 200])
  expect(await letztes(noah)).toMatchObject({ geoeffnet: false, sichtbar: true })
  expect(await nach(9 * TAG_MS)).toBe(404)
  expect(await letztes(noah)).toMatchObject({ geoeffnet: true, sichtbar: false })
  expect(lager.dateien.lesen(datei)).toBeUndefined()
})

test('what may show naked skin comes blurred, whatever is asked for, until it is revealed', async () => {
  const { noah, schicken, letztes } = zweiMitBild()
  const { id, url } = await schicken(await bild('#ffff00'))
  uhrStellen(7000)
  expect(await letztes(noah)).toMatchObject({ unscharf: true, unscharf_grund: 'nackt' })
  const statuse = async () =>
    Promise.all(
      ['', '?v=vorschau', '?v=unscharf'].map(async (fassung) => (await noah('GET', url + fassung)).status),
    )
  expect(await statuse()).toEqual([404, 404, 200])
  expect((await noah('POST', `/me/chatmedien/${id}/aufdecken`)).daten.unscharf).toBeUndefined()
  expect(await statuse()).toEqual([200, 200, 200])
})

test('a medium is announced and deleted after its time', async () => {
  const { lea, noah, weg, schicken, letztes, zustand } = zweiMitBild()
  const { id } = await schicken(await bild())
  uhrStellen(28 * TAG_MS)
  expect((await letztes(noah)).bald_weg).toBe(true)
  expect((await noah('GET', '/me/posteingang')).daten.medien_ablauf).toEqual({ anzahl: 1, hinweis_tage: 2 })
  const [nachricht] = (await noah('GET', weg)).daten.nachrichten
  await noah('DELETE', `/me/nachrichten/${nachricht.id}?fuer=mich`)
  expect((await noah('GET', '/me/posteingang')).daten.medien_ablauf).toBeUndefined()
  uhrStellen(31 * TAG_MS)
  expect(await letztes(lea)).toMatchObject({ abgelaufen: true, sichtbar: false })
  expect(zustand.media.medien[id]?.dateien).toEqual({})
})

test('sent a second time, a photo is there once', async () => {
  const { schicken, weg, lea, noah, lager } = zweiMitBild()
  const eins = await schicken(await bild(), { versand: 'a', album: 'x' })
  expect((await schicken(await bild(), { versand: 'a', album: 'x' })).id).toBe(eins.id)
  const { nachrichten } = (await noah('GET', weg)).daten
  expect(nachrichten).toHaveLength(1)
  expect(lager).toBeDefined()
  // What is left of it still knows its album.
  await lea('DELETE', `/me/nachrichten/${nachrichten[0].id}?fuer=alle`)
  expect((await noah('GET', weg)).daten.nachrichten).toMatchObject([{ geloescht: true, aus_album: 'x' }])
})

test('who sends too much hears so, and what is no picture is refused', async () => {
  const { lea, weg, zustand } = zweiMitBild()
  const senden = async (datei: Blob, texte?: Record<string, string>) =>
    (await lea('POST', `${weg}/medium`, formular(datei, texte))).status
  expect(await senden(new Blob(['#EXTM3U\nfile:///etc/passwd']))).toBe(415)
  expect(await senden(await bild(), { overlay: '{"striche":[{"farbe":"url(x)"}]}' })).toBe(400)
  expect((await lea('POST', `${weg}/medium`, { a: 1 })).status).toBe(400)
  for (const gebremst of Object.values(zustand.betrieb.gebremst)) gebremst.n = 1000
  expect(await senden(await bild())).toBe(429)
})

test('a video loses the place where it was filmed, has a still, and plays in parts without the token', async () => {
  const { als, noah, schicken } = zweiMitBild()
  const datei = join(mkdtempSync(join(tmpdir(), 'probe-')), 'film.mp4')
  const machen = (dauer: number) => {
    const quelle = ['-f', 'lavfi', '-i', `testsrc=duration=${dauer}:size=160x90:rate=5`]
    const ton = ['-f', 'lavfi', '-i', `sine=duration=${dauer}`, '-c:a', 'aac']
    const art = ['-metadata', 'location=+47.3769+008.5417/', '-pix_fmt', 'yuv420p', '-y', datei]
    execFileSync(ffmpeg, [...quelle, ...ton, ...art], { stdio: 'ignore' })
    return new Blob([new Uint8Array(readFileSync(datei))])
  }
  const film = machen(2)
  expect(await film.text()).toContain('loci')
  const medium = await schicken(film, { einmal: 'true', live: 'true' })
  expect(medium).toMatchObject({ art: 'video', width: 160, height: 90, live: true })
  expect(medium.einmal).toBeUndefined()
  expect(medium.dauer).toBeCloseTo(2, 0)

  uhrStellen(7000)
  expect((await noah('GET', `${medium.url}?v=vorschau`)).koepfe.get('Content-Type')).toBe('image/jpeg')
  const { url } = (await noah('GET', `/me/chatmedien/${medium.id}/link`)).daten
  const ganz = await als()('GET', `${url}&laden=1`)
  expect(ganz.koepfe.get('Content-Disposition')).toMatch(/^attachment; filename="velun_.{8}\.mp4"$/)
  expect(ganz.daten).not.toContain('loci')
  // It was sent as a live photo, and those are silent.
  expect(await film.text()).toContain('mp4a')
  expect(ganz.daten).not.toContain('mp4a')
  expect((await als()('GET', `/chatmedien/${medium.id}?schluessel=x`)).status).toBe(404)

  expect((await schicken(machen(32))) as unknown).toBeUndefined()
})
