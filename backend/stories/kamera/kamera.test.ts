import { execFileSync } from 'node:child_process'
import { mkdtempSync, readFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { path as ffmpeg } from '@ffmpeg-installer/ffmpeg'
import sharp from 'sharp'
import type { KameraGesendet, Kameraziele, Snapliste } from '../../../src/stories/kamera/typen'
import { probe } from '../../probe'
import { jetzt, uhrStellen } from '../../uhr'

afterEach(() => uhrStellen(0))

const foto = async () =>
  new Blob([
    new Uint8Array(
      await sharp({ create: { width: 40, height: 30, channels: 3, background: '#4488aa' } })
        .png()
        .toBuffer(),
    ),
  ])

/** Lea is friends with Noah, Mia and Ben, has a group with them, and knows Luca from a chat. */
function leaUndFreunde() {
  const hier = probe()
  const { mitglied, chat, zustand } = hier
  for (const wer of ['noah', 'mia', 'ben']) {
    mitglied(wer)
    zustand.friends.freundschaften[wer] = { von: 'lea', an: wer, gefragt: 1, seit: 2, eng: [] }
  }
  chat(['lea', 'luca'], { art: 'match' })
  chat(['lea', 'noah', 'mia'], { id: 'k_7', art: 'gruppe', name: 'Wandern' })
  const lea = hier.als('lea')
  const senden = async (ziele: Partial<Kameraziele>, datei?: Blob, versand = 'eins') => {
    const form = new FormData()
    form.append('text', 'Hoi')
    form.append('versand', versand)
    form.append('ziele', JSON.stringify(ziele))
    form.append('datei', datei ?? (await foto()), 'foto.jpg')
    return lea('POST', '/me/kamera/senden', form)
  }
  const bilder = (chat: string) =>
    (zustand.chats.chats[chat]?.nachrichten ?? []).flatMap(
      ({ medium }) => zustand.media.medien[medium?.id ?? ''] ?? [],
    )
  const mit = (wer: string) =>
    Object.values(zustand.chats.chats).find(
      ({ leute, art }) => art === 'freund' && leute.includes(wer) && leute.includes('lea'),
    )?.id ?? ''
  return { ...hier, lea, senden, bilder, mit }
}

test('a snap reaches friends, groups and the story; a second try brings it nowhere twice', async () => {
  const { senden, bilder, mit, zustand, lager } = leaUndFreunde()
  const ziele = { freunde: ['noah', 'luca'], gruppen: ['7', '8'], story: true, snap: true, sekunden: 10 }
  for (const _ of [1, 2]) {
    const { daten }: { daten: KameraGesendet } = await senden(ziele)
    expect(daten).toMatchObject({
      story: { ok: true },
      freunde: { noah: { ok: true }, luca: { ok: false, fehler: expect.stringMatching(/Freunde/) } },
      gruppen: { 7: { ok: true }, 8: { ok: false } },
    })
  }
  const [bild, ...weitere] = bilder(mit('noah'))
  expect(weitere).toEqual([])
  expect(bild).toMatchObject({ einmal: true, snap: { sekunden: 10 }, von: 'lea' })
  expect(lager.dateien.lesen(bild?.dateien.ganz ?? '')).toBeDefined()
  expect(bilder('k_7')).toHaveLength(1)
  expect(Object.values(zustand.stories.stories)).toMatchObject([
    { fuer: 'freunde', overlay: { beschriftung: 'Hoi' } },
  ])
})

test('who has shared too many stories for now still reaches their friends', async () => {
  const { senden, zustand } = leaUndFreunde()
  zustand.betrieb.gebremst['story lea'] = { n: 90, bis: jetzt() + 60_000 }
  expect((await senden({ freunde: ['noah'], story: true })).daten).toMatchObject({
    freunde: { noah: { ok: true } },
    story: { ok: false, fehler: expect.any(String) },
  })
})

test('one rule says who gets a snap: the list, the buttons and the sending', async () => {
  const { lea, senden, mitglied, chat, als } = leaUndFreunde()
  mitglied('mia').konto.telefon_bestaetigt = false
  chat(['lea', 'ben']).je.lea = { gesperrt: true }
  const liste = async (): Promise<Required<Snapliste>> => (await lea('GET', '/me/snaps/empfaenger')).daten
  expect(await liste()).toMatchObject({
    freunde: [
      { user_id: 'noah', snap: true },
      { user_id: 'mia', snap: false, grund: expect.stringMatching(/Handynummer/) },
    ],
  })
  const darf = async (wer: string) => (await lea('GET', `/me/kontakt/${wer}`)).daten.darf.snap
  const freunde = ['noah', 'mia', 'ben', 'luca']
  const { daten } = await senden({ freunde, snap: true })
  for (const wer of freunde) expect([wer, daten.freunde[wer].ok]).toEqual([wer, await darf(wer)])
  // A photo that stays is for whoever has no number too.
  expect((await senden({ freunde: ['mia'] })).daten.freunde.mia.ok).toBe(true)
  expect((await liste()).zuletzt).toEqual(expect.arrayContaining(['noah', 'mia']))

  await als('noah')('POST', '/me/blockieren/lea')
  expect((await liste()).freunde.map(({ user_id }) => user_id)).toEqual(['mia'])
})

test.each<[string, object]>([
  ['nobody', {}],
  ['more than ten', { freunde: Array.from({ length: 11 }, (_, i) => `f${i}`) }],
])('it goes to %s: the member hears why not', async (_wer, ziele) => {
  const { senden, zustand } = leaUndFreunde()
  expect((await senden(ziele)).status).toBe(400)
  expect(zustand.media.medien).toEqual({})
})

test('a film of a minute gets its reply first; its friends and the story get it once it is written anew', async () => {
  const { lea, senden, bilder, mit, zustand, als } = leaUndFreunde()
  const datei = join(mkdtempSync(join(tmpdir(), 'velun-')), 'film.webm')
  const bild = ['-f', 'lavfi', '-i', 'color=c=teal:s=64x48:r=2:d=60']
  execFileSync(ffmpeg, [...bild, '-c:v', 'libvpx', '-metadata', 'location=+47.3+8.5/', datei], {
    stdio: 'ignore',
  })
  let gesendet = false
  senden({ freunde: ['noah'], story: true }, new Blob([new Uint8Array(readFileSync(datei))])).finally(() => {
    gesendet = true
  })
  // Others call while it is taken in.
  while (!gesendet) {
    await new Promise((weiter) => setTimeout(weiter, 1))
    await lea('GET', '/me/snaps/stand')
  }
  const [film] = bilder(mit('noah'))
  expect(film?.film).toBeDefined()
  uhrStellen(20_000)
  const noah = als('noah')
  const beiNoah = async () => (await noah('GET', `/me/chats/${mit('noah')}`)).daten.nachrichten[0].medium
  const ring = async () => (await noah('GET', '/stories/ring')).daten
  expect(await beiNoah()).toMatchObject({ status: 'review', sichtbar: false })
  expect(await ring()).toEqual([])

  while (Object.keys(zustand.media.filme).length) {
    await new Promise((weiter) => setTimeout(weiter, 100))
    await lea('GET', '/me/snaps/stand')
  }
  const medium = await beiNoah()
  expect(medium).toMatchObject({ status: 'approved', sichtbar: true, dauer: 60 })
  const { daten } = await noah('GET', medium.url)
  expect(daten.slice(4, 8)).toBe('ftyp')
  expect(daten).not.toContain('+47.3')
  expect(await ring()).toMatchObject([{ user_id: 'lea', anzahl: 1 }])
}, 120_000)
