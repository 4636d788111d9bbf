import sharp from 'sharp'
import type { Medium } from '../../../src/media/typen'
import { hineinlassen } from '../../chats/dabei'
import { fuerMitglied } from '../../mitteilungen/mitteilen'
import { probe } from '../../probe'
import { tagNummer } from '../../tage'
import { uhrStellen } from '../../uhr'

const TAG_MS = 24 * 3600_000
const MORGEN = Date.parse('2027-03-05T08:00:00Z')

/** A morning, so that neither night nor midnight come in between. */
const um = (ms: number) => uhrStellen(MORGEN + ms - Date.now())

beforeEach(() => um(0))
afterEach(() => uhrStellen(0))

/** Lea and Noah are friends; `snap` sends one from her, or from the other. */
function freunde() {
  const hier = probe()
  const { als, chat, zustand } = hier
  chat(['lea', 'noah'])
  zustand.friends.freundschaften.eine = { von: 'lea', an: 'noah', gefragt: 1, seit: 2, eng: [] }
  const [lea, noah] = [als('lea'), als('noah')]
  const snap = async (von: 'lea' | 'noah' = 'lea', background = '#4488aa') => {
    const bild = sharp({ create: { width: 30, height: 40, channels: 3, background } }).png()
    const form = new FormData()
    form.append('overlay', JSON.stringify({ texte: [{ text: 'Psst', x: 0.5, y: 0.5 }] }))
    form.append('text', 'Nur für dich')
    form.append(
      'ziele',
      JSON.stringify({ freunde: [von === 'lea' ? 'noah' : 'lea'], snap: true, sekunden: 5 }),
    )
    form.append('datei', new Blob([new Uint8Array(await bild.toBuffer())]), 'foto.jpg')
    await als(von)('POST', '/me/kamera/senden', form)
    const { id = '', dateien } = Object.values(zustand.media.medien).at(-1) ?? {}
    return { id, url: `/me/chatmedien/${id}/datei`, ganz: dateien?.ganz ?? '' }
  }
  const beim = async (wer: typeof lea, id: string): Promise<Medium | undefined> =>
    (await wer('GET', '/me/chats/lea-noah')).daten.nachrichten
      .map(({ medium }: { medium?: Medium }) => medium)
      .find((medium?: Medium) => medium?.id === id)
  return { ...hier, lea, noah, snap, beim }
}

test('a snap opens once and, once a day, once more; then its bytes are gone', async () => {
  const { lea, noah, snap, beim, lager, zustand } = freunde()
  const [erster, zweiter] = [await snap(), await snap()]
  expect(await beim(noah, erster.id)).toMatchObject({ sichtbar: false, status: 'review' })
  um(60_000)
  expect(await beim(noah, erster.id)).toMatchObject({
    ...{ snap: true, sekunden: 5, sichtbar: true },
    worte: 'Nur für dich',
  })
  // Beside the picture they would stay in the chat.
  expect((await noah('GET', '/me/chats/lea-noah')).daten.nachrichten[0].text).toBe('')
  expect((await lea('GET', erster.url)).status).toBe(404)
  for (const { id, url } of [erster, zweiter]) {
    expect((await noah('GET', `${url}?v=vorschau`)).status).toBe(200)
    expect((await noah('POST', `/me/chatmedien/${id}/gesehen`)).daten).toMatchObject({ nochmal: true })
    expect((await noah('GET', url)).status).toBe(404)
  }
  expect(await beim(lea, erster.id)).toMatchObject({ zustand: 'geoeffnet' })
  expect((await lea('POST', `/me/snaps/${erster.id}/loeschen`)).status).toBe(409)

  const nochmal = async ({ id }: typeof erster) => (await noah('POST', `/me/snaps/${id}/nochmal`)).status
  // A lost reply costs nothing.
  const zweite = () => Object.values(zustand.chats.chats)[0]?.nachrichten.at(-1)?.geaendert
  const vorher = zweite() ?? 0
  um(120_000)
  expect([await nochmal(erster), await nochmal(erster), await nochmal(zweiter)]).toEqual([200, 200, 409])
  // The open chat hears that the other offers it no more.
  expect(zweite()).toBeGreaterThan(vorher)
  expect((await noah('GET', erster.url)).status).toBe(200)
  const danach = (await noah('POST', `/me/chatmedien/${erster.id}/gesehen`)).daten
  expect(danach).toMatchObject({ geoeffnet: true, sichtbar: false })
  expect([danach.nochmal, danach.overlay, danach.worte]).toEqual([undefined, undefined, undefined])
  expect((await noah('GET', erster.url)).status).toBe(404)

  um(3600_000)
  await noah('GET', '/me')
  expect(lager.dateien.lesen(erster.ganz)).toBeUndefined()
  expect(lager.dateien.lesen(zweiter.ganz)).toBeDefined()
  expect(JSON.stringify(zustand.media.medien[erster.id])).not.toMatch(/Psst|Nur für dich/)
  um(TAG_MS - 60_000)
  expect(await nochmal(zweiter)).toBe(200)
})

test('whoever looks for the last time can still report it, and then sees it no more', async () => {
  const { noah, snap, beim, zustand, lager } = freunde()
  const { id, url, ganz } = await snap()
  um(60_000)
  await noah('GET', url)
  for (const was of [`chatmedien/${id}/gesehen`, `snaps/${id}/nochmal`, `chatmedien/${id}/gesehen`])
    await noah('POST', `/me/${was}`)
  expect((await noah('POST', `/me/chatmedien/${id}/melden`, { grund: 'intimbild' })).status).toBe(200)
  um(3600_000)
  expect(await beim(noah, id)).toMatchObject({ gemeldet: true, sichtbar: false })
  const beleg = Object.values(zustand.chats.meldungen)[0]?.belege[0]
  expect(beleg?.worte).toMatch(/Nur für dich.*Psst/)
  expect(lager.dateien.lesen(beleg?.datei ?? '')).toBeDefined()
  expect(lager.dateien.lesen(ganz)).toBeUndefined()
})

test('a snap that was fetched but never shown can be taken back', async () => {
  const { lea, noah, snap, beim } = freunde()
  const { id, url } = await snap()
  um(60_000)
  await noah('GET', url)
  expect((await lea('POST', `/me/snaps/${id}/loeschen`)).status).toBe(200)
  expect(await beim(noah, id)).toBeUndefined()
  expect((await noah('GET', url)).status).toBe(404)
})

test('a snap taken back was never there for the other, nor on their phone', async () => {
  const { lea, noah, snap, beim, zustand, lager } = freunde()
  const { id, ganz } = await snap()
  um(60_000)
  const vonLea = () => fuerMitglied(zustand.mitteilungen, 'noah').map(([, { text }]) => text)
  expect(vonLea()).toEqual(['Lea: Neuer Snap'])
  expect((await noah('POST', `/me/snaps/${id}/loeschen`)).status).toBe(403)
  await noah('GET', '/me/posteingang')
  expect(await beim(lea, id)).toMatchObject({ zustand: 'zugestellt', loeschbar: true })
  expect((await lea('POST', `/me/snaps/${id}/loeschen`)).status).toBe(200)
  expect(await beim(noah, id)).toBeUndefined()
  expect(await beim(lea, id)).toMatchObject({ zustand: 'geloescht' })
  expect(vonLea()).toEqual([''])
  expect(lager.dateien.lesen(ganz)).toBeUndefined()
})

test('a snap that nobody has opened yet goes with what the two had', async () => {
  const { lea, noah, snap, beim } = freunde()
  const [ihrer, seiner] = [await snap(), await snap('noah')]
  um(60_000)
  expect((await beim(noah, ihrer.id))?.status).toBe('approved')
  await lea('DELETE', '/me/matches/lea-noah')
  for (const [wer, { id, url }] of [
    [noah, ihrer],
    [lea, seiner],
  ] as const) {
    expect(await beim(wer, id)).toBeUndefined()
    expect((await wer('GET', url)).status).toBe(404)
  }
})

test('whoever joins a group later gets none of the snaps from before, and keeps none from going', async () => {
  const { als, chat, mitglied, zustand, lager, lea, noah, snap } = freunde()
  const { id, url, ganz } = await snap()
  mitglied('mia')
  const gruppe = chat(['lea', 'noah'], { id: 'k_7', art: 'gruppe', name: 'Wandern' })
  const medium = zustand.media.medien[id]
  const [nachricht] = zustand.chats.chats['lea-noah']?.nachrichten ?? []
  if (!medium || !nachricht) throw new Error()
  gruppe.nachrichten.push(nachricht)
  medium.chat = 'k_7'
  um(60_000)
  hineinlassen(zustand, gruppe, 'mia')
  expect([(await als('mia')('GET', url)).status, (await noah('GET', url)).status]).toEqual([404, 200])
  await noah('POST', `/me/chatmedien/${id}/gesehen`)
  um(2 * TAG_MS)
  await lea('GET', '/me')
  expect(lager.dateien.lesen(ganz)).toBeUndefined()
})

test('the inbox tells of a snap until it is opened, and then how far it came', async () => {
  const { lea, noah, snap } = freunde()
  const { id } = await snap()
  um(60_000)
  await lea('POST', '/me/chats/lea-noah', { text: 'Hast du gesehen?' })
  const zeile = async (wer: typeof lea) => (await wer('GET', '/me/posteingang')).daten.chats[0]
  expect(await zeile(noah)).toMatchObject({ snaps_neu: 1, snap_letzte: { art: 'foto', zustand: 'neu' } })
  await noah('POST', `/me/chatmedien/${id}/gesehen`)
  expect((await zeile(noah)).snaps_neu).toBeUndefined()
  expect((await zeile(noah)).snap_letzte).toBeUndefined()
  await snap('noah')
  expect((await zeile(noah)).snap_letzte).toEqual({ art: 'foto', von_mir: true, zustand: 'pruefung' })
})

test('a run of days stands in chat and inbox, reminds once in the evening, and can be saved', async () => {
  const { lea, noah, snap, zustand } = freunde()
  const serie = async () => (await lea('GET', '/me/posteingang')).daten.chats[0].serie
  const beide = async () => [await snap(), await snap('noah')]
  // It came with another account of hers, and is long over.
  const heute = tagNummer()
  zustand.media.serien.alte = {
    von: 'noah',
    an: 'lea',
    tage: 50,
    letzter: heute - 90,
    tag: heute - 90,
    je: {},
  }
  for (const tag of [0, 1, 2]) {
    um(tag * TAG_MS)
    await beide()
  }
  // Nor does it count when it is taken back before.
  await lea('POST', `/me/snaps/${(await snap('lea', '#ff0000')).id}/loeschen`)
  expect(await serie()).toEqual({ n: 3 })
  expect((await noah('GET', '/me/chats/lea-noah')).daten.serie).toEqual({ n: 3 })

  um(3 * TAG_MS)
  // What the review refuses keeps nothing alive.
  await snap('noah', '#ff0000')
  await snap('lea')
  // Nor does what is deleted for both before it was opened.
  const { nachricht } = zustand.media.medien[(await snap('noah')).id] ?? {}
  expect((await noah('DELETE', `/me/nachrichten/${nachricht}?fuer=alle`)).status).toBe(200)
  const erinnert = (wer: string) =>
    fuerMitglied(zustand.mitteilungen, wer).filter(([, { text }]) => text.includes('3-Tage-Serie mit')).length
  for (const stunde of [9.9, 10.1, 10.5]) {
    um(3 * TAG_MS + stunde * 3600_000)
    await lea('GET', '/me')
  }
  expect([erinnert('lea'), erinnert('noah')]).toEqual([0, 1])

  um(4 * TAG_MS)
  expect(await serie()).toEqual({ n: 0, rettbar: true, rettbar_n: 3 })
  expect((await lea('POST', '/me/snaps/serien/noah/retten')).daten.serie).toEqual({ n: 3, sanduhr: true })
  // A second tap, or the other one's at the same time, finds it saved.
  expect((await noah('POST', '/me/snaps/serien/lea/retten')).daten.serie).toEqual({ n: 3, sanduhr: true })
  // Their chat goes on, without snaps.
  delete zustand.friends.freundschaften.eine
  expect(await serie()).toBeUndefined()
})
