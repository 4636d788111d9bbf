import { app } from './app/app'
import { anmelden, ueberallAbmelden } from './auth/sitzungen'
import { probe } from './probe'

const FORMULAR = [
  '--teil\r\nContent-Disposition: form-data; name="datei"; filename="a.txt"\r\n\r\nHoi\r\n--teil--\r\n',
  'multipart/form-data; boundary=teil',
] as const

test('a device that is signed out while its call is on the way does nothing more, whatever it calls', async () => {
  const { lager, zustand, chat, mitglied } = probe()
  chat(['lea', 'noah'])
  chat(['lea', 'noah'], { id: 'k_7', art: 'gruppe' })
  const alles = app(lager)
  const getan: string[] = []
  const gelesen: string[] = []

  async function rufen(method: string, path: string, [inhalt, typ]: readonly [string, string]) {
    zustand.betrieb.gebremst = {}
    const { token } = anmelden(zustand, mitglied('lea'))
    const weg = path.replace(/:raum/, 'k_7').replace(/:\w+(\{[^}]+\})?/g, 'lea-noah')
    let kam = false
    const body = new ReadableStream(
      {
        pull(strom) {
          kam = true
          ueberallAbmelden(zustand, 'lea')
          strom.enqueue(new TextEncoder().encode(inhalt))
          strom.close()
        },
      },
      { highWaterMark: 0 },
    )
    const headers = { Authorization: `Bearer ${token}`, 'Content-Type': typ }
    const { status } = await alles.request(weg, { method, headers, body, duplex: 'half' } as RequestInit)
    if (!kam) return
    gelesen.push(path)
    if (status !== 403) getan.push(`${status} ${method} ${path}`)
  }

  for (const { method, path } of alles.routes) {
    if (['ALL', 'GET'].includes(method) || !path.startsWith('/me')) continue
    await rufen(method, path, ['{}', 'application/json'])
    await rufen(method, path, FORMULAR)
  }
  expect(getan).toEqual([])
  expect(gelesen.length).toBeGreaterThan(100)
}, 60_000)
