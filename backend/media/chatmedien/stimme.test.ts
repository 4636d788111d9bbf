import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { path as ffmpeg } from '@ffmpeg-installer/ffmpeg'
import type { Medium } from '../../../src/media/typen'
import { probe } from '../../probe'

/** Two seconds of a tone, as a phone or a browser records it. */
function ton(endung: string, wie: string[]): Blob {
  const datei = join(mkdtempSync(join(tmpdir(), 'stimme-')), `a.${endung}`)
  execFileSync(ffmpeg, ['-loglevel', 'error', '-f', 'lavfi', '-i', 'sine=d=2', ...wie, datei])
  return new Blob([new Uint8Array(readFileSync(datei))])
}

function formular(datei: Blob, texte: Record<string, string> = {}): FormData {
  const form = new FormData()
  form.append('datei', datei, 'sprache')
  for (const [name, text] of Object.entries({ antwort_auf: '', ...texte })) form.append(name, text)
  return form
}

function zwei() {
  const gemacht = probe()
  const { nachrichten } = gemacht.gespraech(['lea', 'noah'], 'Wo bist du?')
  const frage = nachrichten[0]?.id
  return { ...gemacht, lea: gemacht.als('lea'), noah: gemacht.als('noah'), frage, weg: '/me/chats/lea-noah' }
}

test.each([
  ['webm', ['-c:a', 'libopus']],
  ['m4a', ['-c:a', 'aac']],
])('what was recorded as %s plays everywhere, from any place, for the two alone', async (endung, wie) => {
  const { lea, noah, als, weg, frage } = zwei()
  const { status, daten } = await noah(
    'POST',
    `${weg}/sprache`,
    formular(ton(endung, wie), { antwort_auf: String(frage), versand: 'a' }),
  )
  expect(status).toBe(200)
  const [, nachricht] = (await lea('GET', weg)).daten.nachrichten
  expect(nachricht.antwort.text).toBe('Wo bist du?')
  const medium: Medium = nachricht.medium
  expect(medium).toMatchObject({ id: daten.medium.id, art: 'sprache', sichtbar: true, status: 'approved' })
  expect(medium.dauer).toBeCloseTo(2, 0)

  const { url } = (await lea('GET', `/me/chatmedien/${medium.id}/link`)).daten
  const gehoert = await als()('GET', url)
  expect([gehoert.status, gehoert.koepfe.get('Content-Type')]).toEqual([200, 'audio/mpeg'])
  expect(gehoert.koepfe.get('Accept-Ranges')).toBe('bytes')
  expect((await als('mia')('GET', `/me/chatmedien/${medium.id}/link`)).status).toBe(404)
})

test('what holds no sound is refused, and leaves nothing in the chat', async () => {
  const { lea, weg } = zwei()
  const stumm = ton('mp4', ['-f', 'lavfi', '-i', 'color=s=16x16:d=1', '-map', '1:v'])
  for (const datei of [new Blob(['#EXTM3U\n/etc/passwd']), stumm]) {
    expect((await lea('POST', `${weg}/sprache`, formular(datei))).status).toBe(415)
  }
  expect((await lea('GET', weg)).daten.nachrichten).toHaveLength(1)
})

test('a voice is written down for who asks and has agreed to it; one not understood says so', async () => {
  const { als, zustand } = probe({ demo: true })
  const lea = als('lea')
  const letzte = async (wer = lea) => (await wer('GET', '/me/chats/lea-mia')).daten.nachrichten.at(-1)
  const weg = `/me/nachrichten/${(await letzte()).id}/abschrift`
  const ich = zustand.profile.lea
  const ki = ich?.einwilligungen.ki ?? { version: 'v1', seit: 0 }
  delete ich?.einwilligungen.ki
  expect((await lea('POST', weg)).status).toBe(403)
  if (ich) ich.einwilligungen.ki = ki
  const { text } = (await lea('POST', weg)).daten
  expect(text).toMatch(/^Hoi Lea! Ich bin schon beim Brunnen/)
  expect((await letzte()).medium.abschrift.text).toBe(text)
  expect((await letzte(als('mia'))).medium.abschrift).toBeUndefined()

  const eigene = formular(ton('webm', ['-c:a', 'libopus']))
  await lea('POST', '/me/chats/lea-mia/sprache', eigene)
  expect((await lea('POST', `/me/nachrichten/${(await letzte()).id}/abschrift`)).status).toBe(422)
})
