import { spawn } from 'node:child_process'
import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { app } from '../app/app'
import { anmelden } from '../auth/sitzungen'
import { finden } from '../finden'
import { neueId } from '../kennung'
import { jetzt, uhrStellen } from '../uhr'
import { lagerImOrdner } from './lager'
import { entschluesseln, verschluesseln } from './verschluesseln'

let ordner = ''
beforeEach(() => {
  ordner = mkdtempSync(join(tmpdir(), 'velun-'))
})
afterEach(() => {
  uhrStellen(0)
  rmSync(ordner, { recursive: true })
})

/** Runs a back end in the folder, kills it while it takes messages, and returns the ids that it had confirmed. */
async function abgestuerzt(): Promise<number[]> {
  const kind = spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'absturzProbe.ts'), ordner])
  let ausgabe = ''
  const zu = new Promise((fertig) => kind.once('close', fertig))
  kind.stderr.pipe(process.stderr)
  kind.stdout.on('data', (stueck) => {
    if (!ausgabe) setTimeout(() => kind.kill('SIGKILL'), Math.random() * 100)
    ausgabe += stueck
  })
  await zu
  // The last line may have broken off.
  return ausgabe.split('\n').slice(0, -1).map(Number)
}

test('what was confirmed is there after a crash', async () => {
  for (let i = 0; i < Number(process.env.ABSTUERZE ?? 2); i++) {
    const bestaetigt = await abgestuerzt()
    expect(bestaetigt.length).toBeGreaterThan(0)
    const { nachrichten } = finden(lagerImOrdner(ordner).zustand.chats.chats, 'lea-noah')
    const da = new Set(nachrichten.map(({ id }) => id))
    expect(bestaetigt.filter((id) => !da.has(id))).toEqual([])
    expect(da.size).toBe(nachrichten.length)
  }
}, 600_000)

test('when nothing can be saved the member hears it, nothing has changed, and the next call works', async () => {
  const lager = lagerImOrdner(ordner)
  const { zustand } = lager
  const { token } = anmelden(zustand, finden(zustand.mitglieder, 'lea'), 'beweis')
  lager.beginnen()()
  const schreiben = async () =>
    app(lager).request('/me/chats/lea-noah', {
      method: 'POST',
      headers: { Authorization: `Bearer ${token}` },
      body: '{"text":"Hoi"}',
    })
  const anzahl = () => zustand.chats.chats['lea-noah']?.nachrichten.length ?? 0
  const vorher = anzahl()
  const gemeldet = jest.spyOn(console, 'error').mockImplementation()
  // As on a full disk: JSON can't hold it either.
  Object.assign(zustand.betrieb, { vor: 1n })
  const antwort = await schreiben()
  expect([antwort.status, await antwort.json()]).toEqual([503, { fehler: expect.any(String) }])
  expect([anzahl(), gemeldet.mock.calls.length]).toEqual([vorher, 1])
  gemeldet.mockRestore()
  expect((await schreiben()).status).toBe(200)
  expect(anzahl()).toBe(vorher + 1)
})

test('a start clears what a crash has left without a record, and nothing else', () => {
  const lager = lagerImOrdner(ordner)
  const sichern = lager.beginnen()
  const [foto, figur, uebrig] = [neueId(), neueId(), neueId()]
  for (const name of [foto, figur, uebrig, 'musik-laternenlicht'])
    lager.dateien.schreiben(name, Buffer.from(name))
  lager.zustand.media.avatare.lea = foto
  // This table doesn't say that it names files.
  lager.zustand.chats.nachfolger[figur] = 'lea-noah'
  const geheim = verschluesseln(lager, 'Hoi', 'test')
  sichern()
  writeFileSync(join(ordner, 'dateien', `${foto}.neu`), 'halb')

  const spaeter = lagerImOrdner(ordner)
  expect(readdirSync(join(ordner, 'dateien')).toSorted()).toEqual(
    [foto, figur, 'geheimnis', 'musik-laternenlicht'].toSorted(),
  )
  expect(entschluesseln(spaeter, geheim, 'test')).toBe('Hoi')
  // Without the records nobody can tell what is still needed.
  rmSync(join(ordner, 'velun.db'))
  lagerImOrdner(ordner)
  expect(readdirSync(join(ordner, 'dateien'))).toContain(foto)
})

test('the clock goes on from where it was moved, also after a restart', async () => {
  const lager = lagerImOrdner(ordner)
  const stellen = (um: string) =>
    app(lager).request('http://localhost/dev/uhr', {
      method: 'POST',
      headers: { Origin: 'http://localhost', 'Content-Type': 'application/x-www-form-urlencoded' },
      body: `um=${encodeURIComponent(um)}`,
    })
  await stellen('1 Tag')
  await stellen('1 Stunde')
  uhrStellen(0)
  lagerImOrdner(ordner)
  expect(Math.round((jetzt() - Date.now()) / 3600_000)).toBe(25)
  await stellen('')
  expect(jetzt() - Date.now()).toBeLessThan(1000)
})
