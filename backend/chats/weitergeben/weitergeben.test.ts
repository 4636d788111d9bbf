import sharp from 'sharp'
import type { Nachricht } from '../../../src/chats/typen'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'
import { JE_STUNDE } from './verteilen'

afterEach(() => uhrStellen(0))

const STUNDE_MS = 3600_000

const bild = async () =>
  new Blob([
    new Uint8Array(
      await sharp({ create: { width: 40, height: 30, channels: 3, background: '#4488aa' } })
        .png()
        .toBuffer(),
    ),
  ])

/** Lea talks with Noah, Mia, Luca and a group. */
function vieleChats() {
  const hier = probe()
  const { id } = hier.gespraech(['lea', 'noah'], 'Hoi', 'Der Zug um acht')
  hier.gespraech(['lea', 'mia'], 'Hoi Mia')
  hier.gespraech(['lea', 'luca'], 'Hoi Luca')
  hier.chat(['lea', 'mia', 'luca'], { id: 'k_7', art: 'gruppe', name: 'Wandern' })
  const [hoi = 0, zug = 0] = hier.zustand.chats.chats[id]?.nachrichten.map((eine) => eine.id) ?? []
  const lea = hier.als('lea')
  const letzte = (chat: string) => hier.zustand.chats.chats[chat]?.nachrichten.map(({ text }) => text)
  return { ...hier, lea, hoi, zug, letzte }
}

const direkt = (id: string) => ({ art: 'direkt', id })
const gruppe = { art: 'gruppe', id: '7' }

test('a message goes to chats and groups; a second try after an hour brings only what was missing', async () => {
  const { lea, hoi, zug, letzte, als, zustand } = vieleChats()
  const { ziele, max } = (await lea('GET', `/me/weiterleiten/ziele?nachricht=${zug}`)).daten
  expect(ziele.map(({ name }: { name: string }) => name).sort()).toEqual(['Luca', 'Mia', 'Wandern'])
  expect(max).toBe(20)

  // Two more may go within this hour.
  zustand.betrieb.gebremst['weitergeben lea'] = { n: JE_STUNDE - 2, bis: Date.now() + STUNDE_MS }
  const an = [direkt('lea-mia'), gruppe, direkt('lea-luca')]
  const senden = (id: number) =>
    lea('POST', `/me/nachrichten/${id}/weiterleiten`, { ziele: an, versand: 'eins' })
  expect((await senden(zug)).daten).toMatchObject({
    ok: 2,
    fehler: 1,
    rest_stunde: 0,
    ergebnisse: [{ ok: true }, { ok: true }, { id: 'lea-luca', ok: false, grund: /genug/ }].map((eines) =>
      eines.grund ? { ...eines, grund: expect.stringMatching(eines.grund) } : eines,
    ),
  })
  expect((await senden(hoi)).status).toBe(429)

  uhrStellen(STUNDE_MS + 1000)
  for (const id of [zug, hoi]) expect((await senden(id)).daten).toMatchObject({ ok: 3, fehler: 0 })
  expect(letzte('lea-mia')).toEqual(['Hoi Mia', 'Der Zug um acht', 'Hoi'])
  expect(letzte('lea-luca')).toEqual(['Hoi Luca', 'Der Zug um acht', 'Hoi'])
  expect(letzte('k_7')).toEqual(['Der Zug um acht', 'Hoi'])
  expect((await als('mia')('GET', '/me/chats/lea-mia')).daten.nachrichten.at(-1).weitergeleitet).toBe(true)
})

const luca = 'lea-luca'

test.each<[string, string, (hier: ReturnType<typeof vieleChats>) => unknown]>([
  ['a stranger', 'noah-luca', ({ gespraech }) => gespraech(['noah', 'luca'], 'Unter uns')],
  ['an ended chat', luca, ({ lea }) => lea('DELETE', `/me/matches/${luca}`)],
  [
    'a locked chat, which the list would give away',
    luca,
    ({ lea }) => lea('POST', '/me/posteingang/gesperrt', { schluessel: `d:${luca}`, gesperrt: true }),
  ],
  [
    'somebody whom the member may not write to without a selfie',
    luca,
    ({ mitglied, chat }) => {
      mitglied('lea').konto.selfie_verifiziert = false
      chat(['lea', 'luca'], { art: 'match' })
    },
  ],
])('nothing goes to %s', async (_wer, ziel, geschieht) => {
  const hier = vieleChats()
  await geschieht(hier)
  const { lea, zug, letzte } = hier
  const vorher = letzte(ziel)
  const { ziele } = (await lea('GET', `/me/weiterleiten/ziele?nachricht=${zug}`)).daten
  expect(ziele.map(({ id }: { id: string }) => id)).not.toContain(ziel)
  const { daten } = await lea('POST', `/me/nachrichten/${zug}/weiterleiten`, { ziele: [direkt(ziel)] })
  expect(daten).toMatchObject({ ok: 0, fehler: 1 })
  expect(letzte(ziel)).toEqual(vorher)
})

test('a photo passed on outlives the first; what opens once stays where it is', async () => {
  const { lea, als, zustand, lager } = vieleChats()
  const form = async (einmal: boolean) => {
    const felder = new FormData()
    felder.append('datei', await bild(), 'foto.png')
    felder.append('einmal', String(einmal))
    return felder
  }
  const letzte = async (wer: typeof lea, chat: string): Promise<Nachricht> =>
    (await wer('GET', `/me/chats/${chat}`)).daten.nachrichten.at(-1)
  const weiter = async ({ id }: Nachricht) =>
    lea('POST', `/me/nachrichten/${id}/weiterleiten`, { ziele: [direkt('lea-mia')] })

  await lea('POST', '/me/chats/lea-noah/medium', await form(false))
  const erste = await letzte(lea, 'lea-noah')
  expect((await weiter(erste)).daten.ok).toBe(1)
  await lea('DELETE', `/me/nachrichten/${erste.id}?fuer=alle`)
  // Each minute what no message shows any more is deleted.
  uhrStellen(120_000)
  const mia = als('mia')
  const { medium } = await letzte(mia, 'lea-mia')
  expect(medium).toMatchObject({ sichtbar: true, width: 40 })
  expect((await mia('GET', medium?.url ?? '')).status).toBe(200)
  expect(Object.keys(zustand.media.medien)).toEqual([medium?.id])
  expect(lager.dateien.lesen(zustand.media.medien[medium?.id ?? '']?.dateien.ganz ?? '')).toBeDefined()

  await lea('POST', '/me/chats/lea-noah/medium', await form(true))
  expect((await weiter(await letzte(lea, 'lea-noah'))).status).toBe(403)
})

test('what was shared into the app waits for its author alone, and goes once it has reached all', async () => {
  const { lea, als, lager, zustand } = vieleChats()
  const form = new FormData()
  for (const name of ['a.png', 'b.png']) form.append('dateien', await bild(), name)
  for (const [name, wert] of Object.entries({ text: '', titel: 'Am See', url: 'https://see.example' })) {
    form.append(name, wert)
  }
  const { id } = (await lea('POST', '/me/teilen', form)).daten
  const entwurf = (await lea('GET', `/me/teilen/${id}`)).daten
  expect(entwurf).toMatchObject({
    text: 'Am See\nhttps://see.example',
    dateien: [{ art: 'foto' }, { nr: 1 }],
  })
  expect((await lea('GET', entwurf.dateien[1].url)).status).toBe(200)
  expect((await als('mia')('GET', `/me/teilen/${id}`)).status).toBe(404)
  const dateien = Object.values(zustand.weitergeben.entwuerfe[id]?.dateien[0]?.dateien ?? {})

  const senden = (...ziele: object[]) => lea('POST', `/me/teilen/${id}/senden`, { ziele, text: 'Schau!' })
  expect((await senden(direkt('lea-mia'), direkt('noah-mia'))).daten).toMatchObject({ ok: 1, abgelegt: true })
  expect((await senden(direkt('lea-mia'), gruppe)).daten).toMatchObject({ ok: 2, abgelegt: false })
  for (const chat of ['lea-mia', 'k_7']) {
    const alle = zustand.chats.chats[chat]?.nachrichten.slice(-3) ?? []
    expect(alle.map(({ text, medium }) => text || medium?.art)).toEqual(['foto', 'foto', 'Schau!'])
  }
  expect(zustand.chats.chats['lea-mia']?.nachrichten).toHaveLength(4)
  expect((await lea('GET', `/me/teilen/${id}`)).status).toBe(404)
  for (const name of dateien) expect(lager.dateien.lesen(name)).toBeUndefined()
})

test('what was shared can show in one’s story too, or there alone; a second try makes no second one', async () => {
  const { lea, als, zustand } = vieleChats()
  zustand.friends.freundschaften = { a: { von: 'lea', an: 'mia', gefragt: 1, seit: 1, eng: [] } }
  for (const wer of ['lea', 'mia']) zustand.rooms.themen[wer] = { wandern: { seit: 1 } }
  const teilen = async (text: string, ...dateien: Blob[]) => {
    const form = new FormData()
    for (const datei of dateien) form.append('dateien', datei, 'a.png')
    for (const [name, wert] of Object.entries({ text, titel: '', url: '' })) form.append(name, wert)
    const { id } = (await lea('POST', '/me/teilen', form)).daten
    return (...ziele: object[]) => lea('POST', `/me/teilen/${id}/senden`, { ziele, text, story: true })
  }
  const fotos = await teilen('Am See', await bild(), await bild())
  expect((await fotos(direkt('lea-mia'), direkt('noah-mia'))).daten).toMatchObject({
    ...{ ok: 1, fehler: 1, abgelegt: true },
    story: { ok: true },
  })
  await fotos(gruppe)
  expect((await (await teilen('Wer kommt mit?'))()).daten).toMatchObject({
    story: { ok: true },
    abgelegt: false,
  })
  expect((await (await teilen('a'.repeat(701)))()).status).toBe(400)

  const rot = sharp({ create: { width: 40, height: 30, channels: 3, background: '#ff0000' } })
  const verboten = await teilen('', new Blob([new Uint8Array(await rot.png().toBuffer())]))
  expect((await verboten()).daten.story).toMatchObject({
    ok: false,
    fehler: [expect.stringMatching(/Regeln/)],
  })
  expect((await als('mia')('GET', '/stories/von/lea')).daten).toMatchObject([
    { art: 'foto', width: 40, overlay: { beschriftung: 'Am See' } },
    { art: 'foto', width: 40, overlay: {} },
    { overlay: { textstatus: { text: 'Wer kommt mit?' } } },
  ])
})

test('as a snap it reaches friends alone, and none of it stays', async () => {
  const { lea, zustand } = vieleChats()
  zustand.friends.freundschaften = { a: { von: 'lea', an: 'mia', gefragt: 1, seit: 1, eng: [] } }
  const form = new FormData()
  form.append('dateien', await bild(), 'a.png')
  const { id } = (await lea('POST', '/me/teilen', form)).daten
  const { ziele } = (await lea('GET', `/me/teilen/${id}`)).daten
  expect(ziele.filter(({ snap }: { snap?: boolean }) => snap)).toMatchObject([{ name: 'Mia' }])
  const an = [direkt('lea-mia'), direkt('lea-luca'), gruppe]
  const { daten } = await lea('POST', `/me/teilen/${id}/senden`, {
    ziele: an,
    text: 'Psst',
    story: true,
    snap: true,
  })
  expect(daten).toMatchObject({ ok: 1, fehler: 2, abgelegt: true })
  expect(daten.story).toBeUndefined()
  expect(Object.values(zustand.media.medien)).toMatchObject([
    { chat: 'lea-mia', einmal: true, snap: {}, worte: 'Psst' },
  ])
  expect(JSON.stringify(zustand.chats.chats['lea-mia']?.nachrichten)).not.toMatch(/Psst/)
})

test('an album passed on stays one; the voices of the demo members, which are no files of the state, go too', async () => {
  const { als, chat, zustand } = probe({ demo: true })
  chat(['lea', 'anna'])
  const lea = als('lea')
  for (let i = 0; i < 2; i++) {
    const form = new FormData()
    form.append('datei', await bild(), 'foto.jpg')
    form.append('album', 'see')
    await lea('POST', '/me/chats/lea-mia/medium', form)
  }
  const medien = zustand.chats.chats['lea-mia']?.nachrichten.filter(({ medium }) => medium) ?? []
  expect(medien).toHaveLength(3)
  for (const { id } of medien) {
    const ruf = { ziele: [direkt('lea-anna')], versand: 'eins' }
    expect((await lea('POST', `/me/nachrichten/${id}/weiterleiten`, ruf)).daten).toMatchObject({ ok: 1 })
  }
  const neue = Object.values(zustand.media.medien).filter((medium) => medium.chat === 'lea-anna')
  const [stimme, ...fotos] = neue.map(({ album }) => album)
  expect(stimme).toBeUndefined()
  expect([new Set(fotos).size, fotos[0] === 'see']).toEqual([1, false])
  uhrStellen(7000)
  expect((await als('anna')('GET', `/me/chatmedien/${neue[0]?.id}/datei`)).status).toBe(200)
})
