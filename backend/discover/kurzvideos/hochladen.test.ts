import { execFileSync } from 'node:child_process'
import { path as ffmpeg } from '@ffmpeg-installer/ffmpeg'
import { app } from '../../app/app'
import { probe } from '../../probe'
import { ankreuzen } from '../../rooms/angekreuzt'

/** A film as a phone's camera makes it: large, and with the place in it. */
function film({ farbe = 'teal', sekunden = 1 } = {}): Blob {
  const masse = farbe === 'teal' ? '1080x1920' : '48x64'
  const bild = ['-f', 'lavfi', '-i', `color=c=${farbe}:s=${masse}:r=5:d=${sekunden}`]
  const gross = farbe === 'teal' ? ['-vf', 'noise=alls=90:allf=t', '-b:v', '20M'] : []
  const wie = ['-c:v', 'libx264', '-preset', 'ultrafast', '-pix_fmt', 'yuv420p', ...gross]
  const hinaus = ['-metadata', 'location=+47.3+8.5/', '-f', 'mp4', '-movflags', 'frag_keyframe+empty_moov']
  const maxBuffer = 50_000_000
  const inhalt = execFileSync(ffmpeg, [...bild, ...wie, ...hinaus, 'pipe:1'], {
    stdio: ['ignore', 'pipe', 'ignore'],
    maxBuffer,
  })
  return new Blob([new Uint8Array(inhalt)])
}

function leaUndMia() {
  const hier = probe()
  for (const wer of ['lea', 'mia']) hier.mitglied(wer, { geburtsdatum: '1990-05-17' })
  const [lea, mia] = [hier.als('lea'), hier.als('mia')]
  const posten = (datei: Blob, felder: Record<string, string> = {}) => {
    const form = new FormData()
    form.append('datei', datei, 'video.mp4')
    for (const [name, wert] of Object.entries({ oeffentlich: 'true', versand: 'v1', ...felder }))
      form.append(name, wert)
    return lea('POST', '/me/kurzvideos', form)
  }
  const feed = async () => (await mia('GET', '/kurzvideos/feed')).daten.videos
  return { ...hier, lea, mia, posten, feed }
}

test('a film gets its reply first; others see it once it is smaller, and learn no more than the town', async () => {
  const { lea, mia, posten, feed, zustand } = leaUndMia()
  ankreuzen(zustand, 'lea', 'wandern')
  ankreuzen(zustand, 'lea', 'gesundheit')
  Object.assign(zustand.profile.lea ?? {}, {
    standort: { radius_km: 20, wo: { lat: 46.94809, lon: 7.44744 } },
  })
  const gross = film()
  expect((await posten(gross, { raum: 'gesundheit' })).status).toBe(403)
  const { daten } = await posten(gross, { raum: 'wandern', text: ' Oben! ' })
  expect(daten).toMatchObject({ status: 'review' })
  expect(await feed()).toEqual([])
  expect((await lea('GET', '/me/kurzvideos')).daten).toMatchObject([{ status: 'review', anteil: 0 }])

  while (Object.keys(zustand.media.filme).length) {
    await new Promise((weiter) => setTimeout(weiter, 100))
    await lea('GET', '/me/kurzvideos')
  }
  expect(await feed()).toMatchObject([{ id: daten.id, text: 'Oben!', raum: 'wandern', status: 'approved' }])
  expect(zustand.kurzvideos.videos[daten.id]?.wo).toEqual({ lat: 46.9, lon: 7.4 })
  const { url } = (await mia('GET', `/kurzvideos/${daten.id}/link`)).daten
  const bytes = (await mia('GET', url)).daten
  expect(bytes.slice(4, 8)).toBe('ftyp')
  expect(bytes.length).toBeLessThan(gross.size / 2)
  expect(bytes).not.toContain('+47.3')
}, 120_000)

test('one all in red is refused, with its reason, and nothing of it is kept', async () => {
  const { lea, posten, zustand } = leaUndMia()
  const { daten } = await posten(film({ farbe: 'red' }))
  expect(daten).toMatchObject({ status: 'rejected', reason: expect.any(String) })
  expect(zustand.kurzvideos.videos[daten.id]?.dateien).toEqual({})
  expect((await lea('GET', '/me/kurzvideos')).daten).toMatchObject([
    { status: 'rejected', reason: daten.reason },
  ])
})

/** Grey at first; what follows is what it is about. */
function getarnt(farbe: string): Blob {
  const teile = [`color=c=gray:s=48x64:r=10:d=0.2`, `color=c=${farbe}:s=48x64:r=10:d=2`]
  const bild = [...teile.flatMap((teil) => ['-f', 'lavfi', '-i', teil]), '-filter_complex', 'concat=n=2']
  const hinaus = ['-f', 'mp4', '-movflags', 'frag_keyframe+empty_moov', 'pipe:1']
  const wie = ['-c:v', 'libx264', '-pix_fmt', 'yuv420p', ...hinaus]
  return new Blob([
    new Uint8Array(execFileSync(ffmpeg, [...bild, ...wie], { stdio: ['ignore', 'pipe', 'ignore'] })),
  ])
}

test('a film is judged by all of it, and one that is reported can be taken down', async () => {
  const { lager, lea, mia, posten, feed, zustand } = leaUndMia()
  const stand = async (farbe: string) => {
    const { daten } = await posten(getarnt(farbe), { versand: farbe })
    while (Object.keys(zustand.media.filme).length) {
      await new Promise((weiter) => setTimeout(weiter, 50))
      await lea('GET', '/me/kurzvideos')
    }
    return { id: daten.id, stand: zustand.kurzvideos.videos[daten.id]?.stand }
  }
  // The stand-in's naked skin waits for people; what breaks the rules is refused.
  expect((await stand('yellow')).stand).toBeUndefined()
  expect((await stand('red')).stand).toBe('rejected')
  const { id, stand: gut } = await stand('blue')
  expect([gut, (await feed()).length]).toEqual(['approved', 1])

  await mia('POST', `/kurzvideos/${id}/melden`, { grund: 'intimbild', text: '' })
  const [meldung] = Object.keys(zustand.chats.meldungen)
  const seite = { method: 'POST', headers: { Origin: 'http://localhost' } }
  await app(lager).request(`/dev/meldungen/${meldung}/entfernen`, seite)
  expect(zustand.kurzvideos.videos[id]).toMatchObject({ stand: 'rejected', dateien: {} })
}, 60_000)

test('an upload that comes again is one, and one that was taken back stays away', async () => {
  const { lea, posten, zustand } = leaUndMia()
  const klein = film({ farbe: 'blue' })
  const [erste, zweite] = [await posten(klein), await posten(klein)]
  expect(zweite.daten).toEqual(erste.daten)
  await lea('DELETE', '/me/kurzvideos/versand/v1')
  // Cancelled before it had arrived.
  await lea('DELETE', '/me/kurzvideos/versand/v2')
  for (const versand of ['v1', 'v2']) expect((await posten(klein, { versand })).status).toBe(200)
  expect(zustand.kurzvideos.videos).toEqual({})
})

test.each([
  ['longer than a minute', () => film({ farbe: 'blue', sekunden: 62 }), 400],
  ['no film', () => new Blob(['hallo, das ist kein Film']), 415],
])('what is %s is refused', async (_, datei, status) => {
  const { posten, zustand } = leaUndMia()
  expect((await posten(datei())).status).toBe(status)
  expect(zustand.kurzvideos.videos).toEqual({})
})
