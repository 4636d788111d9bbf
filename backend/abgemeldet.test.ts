import { app } from './app/app'
import { anmelden, ueberallAbmelden } from './auth/sitzungen'
import { finden } from './finden'
import * as kennung from './kennung'
import { probe } from './probe'
import { blaetter } from './tabelle'
import * as TEILE from './teile'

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
    Object.assign(zustand.betrieb, { gebremst: {}, langeGebremst: {} })
    const { token } = anmelden(zustand, mitglied('lea'), 'beweis')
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
}, 120_000)

test('a browser that is signed out while its form is on the way changes nothing either', async () => {
  const { lager, zustand, promoter } = probe()
  promoter('lea')
  delete zustand.profile.lea?.einwilligungen.biometrie
  const alles = app(lager)
  const vorher = JSON.stringify([zustand.promoterrollen, zustand.promoter.kontakte, zustand.profile])
  for (const [weg, felder] of [
    [
      '/promoter?formular=auszahlungsdaten',
      'name=A&strasse=B&ort=C&iban=CH9300762011623852957&vertrag=1&richtig=1',
    ],
    ['/partner-portal', 'name=Bar&stufe=angesprochen&erinnern='],
    ['/start/geste', 'ja=1'],
  ] as const) {
    const { token } = anmelden(zustand, finden(zustand.mitglieder, 'lea'), 'beweis')
    const headers = {
      Cookie: `velun_web=${token}`,
      Origin: 'http://localhost',
      'Content-Type': 'application/x-www-form-urlencoded',
      // Browsers say it, and nobody then reads the form before it is asked for.
      'Content-Length': `${felder.length}`,
    }
    const body = new ReadableStream(
      {
        pull(strom) {
          ueberallAbmelden(zustand, 'lea')
          strom.enqueue(new TextEncoder().encode(felder))
          strom.close()
        },
      },
      { highWaterMark: 0 },
    )
    const antwort = await alles.request(weg, { method: 'POST', headers, body, duplex: 'half' } as RequestInit)
    expect(antwort.headers.get('Location')).toMatch(/^\/login/)
  }
  expect(JSON.stringify([zustand.promoterrollen, zustand.promoter.kontakte, zustand.profile])).toBe(vorher)
})

/** What calls need to hand something out. */
const FELDER = {
  ...{ nummer: '+41791111101', land: 'CH', email: 'lea@velun.example', ziel: '/konto', kanal: 'sms' },
  ...{ user_id: 'noah', user_ids: ['noah'], text: 'Hoi' },
}

test('nothing that any call has handed out opens an account that has signed out everywhere', async () => {
  const { als, chat, lager, mitglied, promoter, zustand } = probe()
  const geheime = new Set<string>()
  const { hash } = kennung
  const lauschen = jest.spyOn(kennung, 'hash').mockImplementation((geheimnis) => {
    geheime.add(hash(geheimnis))
    return hash(geheimnis)
  })
  mitglied('lea', { nummer: FELDER.nummer, konto: { email: FELDER.email } })
  promoter('lea')
  chat(['lea', 'noah'])
  for (const { method, path } of app(lager).routes) {
    if (/ALL|DELETE/.test(method) || path.startsWith('/dev') || path === '/me/loeschung') continue
    const weg = path.replace(/:\w+(\{[^}]+\})?/g, 'lea-noah')
    for (const wer of ['lea', undefined]) {
      Object.assign(zustand.betrieb, { gebremst: {}, langeGebremst: {} })
      await als(wer)(method, weg, method === 'GET' ? undefined : FELDER)
    }
  }
  lauschen.mockRestore()

  /** The tables in which what is known by a secret names her. */
  const offene = () =>
    blaetter(Object.fromEntries(Object.entries(TEILE).map(([name, { tabellen }]) => [name, tabellen ?? {}])))
      .filter(({ weg, blatt }) => {
        const inhalt = weg.reduce<unknown>((hier, name) => (hier as Record<string, unknown>)[name], zustand)
        const saetze = blatt.art === 'wert' ? [inhalt] : Object.entries(inhalt as object)
        return saetze.some((satz) => {
          const worte = JSON.stringify(satz)
          return worte.includes('"lea"') && worte.match(/[\w-]{43}/g)?.some((wort) => geheime.has(wort))
        })
      })
      .map(({ weg }) => weg.join('.'))
  expect(offene().length).toBeGreaterThan(7)
  ueberallAbmelden(zustand, 'lea')
  expect(offene()).toEqual([])
}, 120_000)
