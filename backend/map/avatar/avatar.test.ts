import type { AvatarStand } from '../../../src/map/avatar/typen'
import { AVATAR } from '../../../src/texts/kennungen/avatar'
import { probe } from '../../probe'
import { figurMalen } from './figur'
import { geaendert, type Zuege } from './zuege'

/** Lea has an approved photo; Mia is anybody. */
function werkstatt() {
  const { als, zustand } = probe()
  const [lea, mia] = [als('lea'), als('mia')]
  zustand.profile.lea?.fotos.push({ id: 'demo-0-0', datei: 'demo-0-0', status: 'approved' })
  const tun = async (was: string, body?: object) => {
    const { status, daten } = await lea(body ? 'POST' : 'DELETE', `/me/avatar${was}`, body)
    return { status, ...(daten as AvatarStand) }
  }
  const sieht = async (wer: typeof lea, id = '') => (await wer('GET', `/profile/lea/avatar/${id}`)).status
  return { lea, mia, tun, sieht, zustand }
}

test('a figure is made, changed and taken back a step; others see it once it is on the map, and none after the consent has gone', async () => {
  const { mia, lea, tun, sieht, zustand } = werkstatt()
  expect((await tun('/erzeugen', { stil: 'comic' })).status).toBe(403)
  const { vorschau: erste } = await tun('/erzeugen', { stil: 'comic', einwilligung: true })
  const geaendert = await tun('/aendern', { basis: erste?.id, kategorie: 'frisur', option: 'dutt' })
  expect(geaendert.verlauf?.map(({ status, aenderung }) => [status, aenderung])).toEqual([
    ['alt', undefined],
    ['vorschau', 'frisur:dutt'],
  ])
  expect([await sieht(lea, erste?.id), await sieht(mia, erste?.id)]).toEqual([200, 404])
  expect((await tun('/zurueck', { id: erste?.id })).vorschau).toEqual(erste)
  expect((await tun('/uebernehmen', { id: erste?.id })).aktiv).toEqual(erste)
  expect(await sieht(mia, erste?.id)).toBe(200)

  // Another one takes its place, and it can come back.
  const { vorschau: andere } = await tun('/erzeugen', { stil: 'anime' })
  expect((await tun('/uebernehmen', { id: andere?.id })).gespeichert).toEqual([erste?.id])
  expect((await tun('/aktivieren', { id: erste?.id })).gespeichert).toEqual([andere?.id])
  expect((await tun('')).aktiv).toBeNull()

  expect(await tun('/einwilligung')).toMatchObject({ einwilligung: false, verlauf: [], gespeichert: [] })
  expect([await sieht(lea, erste?.id), await sieht(lea, andere?.id)]).toEqual([404, 404])
  expect(zustand.media.avatare.lea).toBeUndefined()
})

test('without a photo there is no figure, and nobody makes them without end', async () => {
  const { mia, tun, zustand } = werkstatt()
  const ohne = await mia('POST', '/me/avatar/erzeugen', { stil: '3d', einwilligung: true })
  expect(ohne.status).toBe(409)
  await tun('/erzeugen', { stil: '3d', einwilligung: true })
  Object.assign(zustand.map.figuren.lea?.gezaehlt ?? {}, { n: 30 })
  expect((await tun('/erzeugen', { stil: '3d' })).status).toBe(429)
})

test('each option shows', async () => {
  const anders: Zuege = {
    haut: 3,
    haarfarbe: 'blond',
    frisur: 'kurz',
    augen: 'ohne_brille',
    bart: 'ohne',
    outfit: 'alltag',
    accessoires: 'keine',
    pose: 'stehen',
    stimmung: 'froehlich',
  }
  for (const [kategorie, optionen] of Object.entries(AVATAR)) {
    const bilder = await Promise.all(
      optionen.map(async (option) => {
        const zuege = geaendert(anders, kategorie as keyof typeof AVATAR, option)
        return zuege && (await figurMalen(zuege, 'comic')).toString('base64')
      }),
    )
    expect([kategorie, new Set(bilder).size]).toEqual([kategorie, optionen.length])
  }
})
