/*
 * Tests the shared album of an experience through its routes: who may add, see, hide, publish and
 * delete photos, and what time, blocks and closed accounts change about that. Each test starts
 * from danach, which plans the experience, lets Anna and Ben join and moves the clock past it. Tim
 * is the host, and Cleo stands for the room, who was not there. Where no route leads to a
 * situation, a test writes it into the state itself.
 */
import sharp from 'sharp'
import { TAG } from '../../bremsen'
import { uhrStellen } from '../../uhr'
import { geplant } from '../geplant'
import { rueckblicke } from './rueckblick'

const STUNDE = 3600_000
/**
 * The colour decides the verdict in these tests: red is rejected, yellow is left for review, and
 * the other colours used are approved.
 */
const ROT = '#ff0000'
const GELB = '#ffff00'

// Noon, when no night holds anything back.
beforeEach(() => uhrStellen(Date.parse('2027-06-01T10:00:00Z') - Date.now()))
// The clock is set as a distance from the real time, so zero brings it back and no shift reaches
// the next test.
afterEach(() => uhrStellen(0))

/** Anna and Ben were there with Tim; Cleo is in the same topic. */
async function danach(eines = {}) {
  const alle = geplant({ plaetze: 5, ...eines })
  for (const wer of ['anna', 'ben']) await alle.mitmachen(wer)
  // Three days and an hour after planning it, the album is open.
  alle.spaeter(3 * TAG + STUNDE)
  const album = async (wer: string) => (await alle.als(wer)('GET', '/me/erlebnisse/see/album')).daten
  // Draws a real JPEG of one colour, so that the upload has an image to read. The flag travels as
  // text, because a form holds strings.
  const dazu = async (wer: string, background = '#336699', oeffentlich = false) => {
    const bild = sharp({ create: { width: 64, height: 48, channels: 3, background } })
    const formular = new FormData()
    formular.append('oeffentlich', String(oeffentlich))
    formular.append('datei', new Blob([new Uint8Array(await bild.jpeg().toBuffer())]), 'foto.jpg')
    return alle.tun(wer, 'album', formular)
  }
  // What follows the id may be a further path, such as /raum, or a query, such as ?v=unscharf.
  const foto = (wer: string, id: string, was = '', method = 'GET', body?: unknown) =>
    alle.als(wer)(method, `/me/album/${id}${was}`, body)
  return { ...alle, album, dazu, foto }
}

test('who was there adds photos; others see them once they are reviewed, and nobody a refused one', async () => {
  const { album, dazu, foto, zustand } = await danach()
  // Whoever has heard nothing of the first try picks it again.
  for (let i = 0; i < 2; i++) expect((await dazu('anna')).daten).toEqual({ status: 'approved' })
  expect((await dazu('anna', ROT)).daten).toEqual({ status: 'rejected' })
  expect((await dazu('anna', GELB)).daten).toEqual({ status: 'review' })
  expect((await dazu('cleo')).status).toBe(403)
  // The list must match in length too: the photo sent twice is there once, and the red one is
  // missing. Only the owner sees the one in review.
  expect(await album('anna')).toMatchObject({ offen: true, fotos: [{ von_mir: true }, { status: 'review' }] })
  const { fotos } = await album('ben')
  expect(fotos).toMatchObject([{ von_mir: false, unscharf: false }])
  expect((await foto('ben', fotos[0].id)).status).toBe(200)
  expect((await foto('cleo', fotos[0].id)).status).toBe(404)

  // The yellow one is the only photo whose record has no stand yet.
  const heikel = Object.entries(zustand.album.fotos).find(([, { stand }]) => !stand)?.[0] ?? ''
  expect((await foto('ben', heikel)).status).toBe(404)
  // Plays the reviewer who lets it pass. Ben then gets it blurred, with the choice to uncover it,
  // but even Anna can't show it to the room.
  Object.assign(zustand.album.fotos[heikel] ?? {}, { stand: 'approved' })
  expect((await album('ben')).fotos[1]).toMatchObject({ unscharf: true, heikel: true, aufdecken: true })
  expect((await foto('anna', heikel, '/raum', 'PUT', { an: true })).status).toBe(403)
})

test('a photo that somebody hid is its owner’s alone, by whatever address, until it is shown again', async () => {
  const { album, dazu, foto, spaeter, als, zustand } = await danach()
  await dazu('anna', '#336699', true)
  const [{ id }] = (await album('ben')).fotos
  // One hour more than the two days that the room has to wait.
  spaeter(49 * STUNDE)
  expect((await album('cleo')).fotos).toHaveLength(1)
  // Counts what the topic lists for Cleo. The experience is over and stays listed only while it
  // has a photo for the room.
  const imRaum = async () => (await als('cleo')('GET', '/me/erlebnisse?raum=wandern')).daten.erlebnisse.length
  expect(await imRaum()).toBe(1)
  const schau = async () => (await als('tim')('GET', '/me/erlebnisse/see/rueckblick')).daten.fotos
  expect(await schau()).toHaveLength(1)

  // It is enough that one person who was there objects, though the photo is Anna's.
  await foto('ben', id, '/nicht-zeigen', 'PUT', { an: true })
  expect(await album('anna')).toMatchObject({ fotos: [{ id, verborgen: true, unscharf: false }] })
  // Ben finds it in a list of its own, from which he has the id to show it again.
  expect(await album('ben')).toMatchObject({ fotos: [], von_mir_verborgen: [{ id }] })
  for (const wer of ['tim', 'cleo']) {
    expect((await album(wer)).fotos).toEqual([])
    expect((await foto(wer, id)).status).toBe(404)
  }
  expect(await imRaum()).toBe(0)
  expect((await foto('ben', id)).status).toBe(404)
  // To Ben, who hid it, the blurred version still opens and the sharp one does not.
  expect((await foto('ben', id, '?v=unscharf')).status).toBe(200)
  expect((await foto('anna', id)).status).toBe(200)
  expect(await schau()).toEqual([])
  // The look back itself remains, only without the photo.
  expect(rueckblicke(zustand, 'tim')).toMatchObject([{ erlebnis_id: 'see', fotos: [] }])

  await foto('ben', id, '/nicht-zeigen', 'PUT', { an: false })
  expect((await album('tim')).fotos).toHaveLength(1)
  expect(await imRaum()).toBe(1)
  // Now more than ten days after the upload, the topic no longer lists the experience, though
  // nobody hides the photo.
  spaeter(8 * TAG)
  expect(await imRaum()).toBe(0)
})

test('a block takes photos from whoever is blocked, and tells nobody whose the others are', async () => {
  const { album, dazu, als, spaeter } = await danach()
  for (const wer of ['anna', 'ben']) await dazu(wer, '#336699', true)
  await als('anna')('POST', '/me/blockieren/ben')
  // The block works one way here: Anna, who blocked, still sees both, while Ben is left with his
  // own.
  expect((await album('anna')).fotos).toHaveLength(2)
  expect((await album('ben')).fotos).toMatchObject([{ von_mir: true }])
  // Ben may be on Anna's and can't object any more: the room gets to see his alone.
  spaeter(49 * STUNDE)
  expect((await album('cleo')).fotos).toHaveLength(1)
})

test('whoever has parted from the host since keeps what was there, and sees no more', async () => {
  const { album, dazu, als, spaeter, zustand } = await danach()
  // Written into the state, so that Tim has a friendship with each of them which he can end below.
  for (const an of ['anna', 'ben'])
    zustand.friends.freundschaften[an] = { von: 'tim', an, gefragt: 1, seit: 1, eng: [] }
  Object.assign(zustand.experiences.erlebnisse.see ?? {}, { nurGeladene: true })
  await dazu('anna')
  spaeter(3 * STUNDE)
  await als('tim')('DELETE', '/me/freundschaften/ben')
  spaeter(STUNDE)
  // Another colour makes another picture; the same one again would be kept only once, and the
  // counts could not differ.
  await dazu('anna', '#993366')
  // Ben keeps the photo from before the parting and misses the one added an hour after it, while
  // Tim sees both.
  expect([(await album('tim')).fotos, (await album('ben')).fotos].map(({ length }) => length)).toEqual([2, 1])
})

test('whom the host blocks afterwards leaves no photo that they could not delete', async () => {
  const { album, dazu, foto, als, spaeter } = await danach()
  await dazu('anna')
  const [{ id }] = (await album('ben')).fotos
  spaeter(9 * TAG)
  await als('tim')('POST', '/me/blockieren/anna')
  // Anna can't reach her photo any more to delete it, so it has to be gone for Ben as well, from
  // the list and by its address.
  expect((await foto('anna', id, '', 'DELETE')).status).toBe(404)
  expect((await album('ben')).fotos).toEqual([])
  expect((await foto('ben', id)).status).toBe(404)
})

test('whoever did not want to be seen on a photo is not, also once their account is gone', async () => {
  const { album, dazu, foto, als, spaeter, zustand } = await danach()
  await dazu('anna')
  const [{ id }] = (await album('ben')).fotos
  // Two objections to one photo, of which only Tim's is taken back below.
  for (const wer of ['ben', 'tim']) await foto(wer, id, '/nicht-zeigen', 'PUT', { an: true })
  await als('ben')('POST', '/me/loeschung', {})
  spaeter(60 * TAG)
  expect(zustand.mitglieder.ben).toBeUndefined()
  // Tim speaks for himself alone.
  await foto('tim', id, '/nicht-zeigen', 'PUT', { an: false })
  // Ben's objection outlives his account; had it gone with him, the photo would be back here.
  expect((await album('tim')).fotos).toEqual([])
})

test('the room sees what an owner shows it only after two days, of which all who were there have heard', async () => {
  const { album, dazu, foto, spaeter, gehoert, als } = await danach()
  await dazu('anna', '#336699', true)
  await dazu('anna', '#663399', true)
  // Two photos in a row bring Ben one notice, not two.
  expect(gehoert('ben').filter((art) => art === 'album')).toHaveLength(1)
  // At 47 hours the room sees nothing, at 49 both photos.
  spaeter(47 * STUNDE)
  expect((await album('cleo')).fotos).toEqual([])
  spaeter(2 * STUNDE)
  const { fotos, teilnehmer } = await album('cleo')
  expect([fotos.length, teilnehmer]).toEqual([2, false])
  // Counts for Cleo first and for Ben second: what Anna does to her account takes the photos from
  // the room, not from those who were there.
  const sehen = async () => [(await album('cleo')).fotos.length, (await album('ben')).fotos.length]
  await als('anna')('POST', '/me/loeschung', {})
  expect(await sehen()).toEqual([0, 2])
  // Withdrawn first, so that the next count depends on her being hidden alone.
  await als('anna')('DELETE', '/me/loeschung')
  await als('anna')('PUT', '/me/suche', { sichtbarkeit: 'verborgen' })
  expect(await sehen()).toEqual([0, 2])
  await als('anna')('PUT', '/me/suche', { sichtbarkeit: 'oeffentlich' })
  await foto('anna', fotos[0].id, '/raum', 'PUT', { an: false })
  expect((await album('cleo')).fotos).toHaveLength(1)
  // Ben may see it but not delete it; Tim may, as the host, though it is Anna's.
  expect((await foto('ben', fotos[0].id, '', 'DELETE')).status).toBe(404)
  expect((await foto('tim', fotos[0].id, '', 'DELETE')).status).toBe(200)

  const geschuetzt = await danach({ raum: 'gesundheit' })
  await geschuetzt.dazu('anna', '#336699', true)
  // Anna asked for the room to see it, but in this topic the wish is not kept and the photo stays
  // among those who were there.
  expect(await geschuetzt.album('anna')).toMatchObject({
    kreis_moeglich: false,
    fotos: [{ oeffentlich: false }],
  })
})

test('a demo photo is drawn when first asked for, and then kept', async () => {
  const { foto, zustand, lager } = await danach()
  // Only the record is made here; no file is stored under that name before Ben asks.
  const eines = { erlebnis: 'see', von: 'anna', at: 1, dateien: { ganz: 'demo-1-1' }, verborgen: {} }
  zustand.album.fotos.eines = { ...eines, stand: 'approved' }
  expect((await foto('ben', 'eines')).status).toBe(200)
  // Without a stored file the length would be undefined, and the comparison would fail.
  expect(lager.dateien.lesen('demo-1-1')?.length).toBeGreaterThan(1000)
})

test('before it nobody adds photos, and whoever leaves while it lasts takes theirs along', async () => {
  const { dazu, tun, album, zustand, spaeter, lager } = await danach()
  await dazu('anna')
  // Read before Anna leaves, because afterwards no record is left to tell the file's name.
  const [datei = ''] = Object.values(zustand.album.fotos).map(({ dateien }) => dateien.ganz)
  expect(lager.dateien.lesen(datei)).toBeDefined()
  await tun('anna', 'verlassen')
  expect((await album('ben')).fotos).toEqual([])
  expect(zustand.album.fotos).toEqual({})
  // The file has to go along with its record, or it would stay in the store with nothing pointing
  // to it.
  expect(lager.dateien.lesen(datei)).toBeUndefined()
  // Two days back leaves a day and an hour since the planning, when the experience has not begun.
  spaeter(-2 * TAG)
  expect((await dazu('ben')).status).toBe(403)
})
