/**
 * `tsx scripts/messen/viele.ts [10000]`: how long the back end works for each call that reads, for a message, and for
 * what falls due after each change, while it has so many members. Meanwhile everybody else waits.
 */
import { app } from '../../backend/app/app'
import { anmelden } from '../../backend/auth/sitzungen'
import { faelligesTun } from '../../backend/faellig'
import { finden } from '../../backend/finden'
import { lagerImSpeicher } from '../../backend/lager/lager'
import { bevoelkern } from './bevoelkern'

const ANZAHL = Number(process.argv[2] ?? 10_000)
const ZIEL_MS = 50
const RUNDEN = 9
/** So many of the slowest are shown. */
const ZEILEN = 25

const lager = lagerImSpeicher()
const { zustand } = lager

/** What may stand in a path of the first member's. */
function kennungen(): string[] {
  const chat = Object.values(zustand.chats.chats).find(({ leute }) => leute.includes('m0'))
  const freund = chat?.leute.find((wer) => wer !== 'm0') ?? ''
  return [chat?.id ?? '', freund, ...Object.keys(zustand.rooms.themen.m0 ?? {}), 'm1', 'e-m0', '1']
}

/** Milliseconds that this thread has worked: what others do on the machine counts little. */
function arbeit(): number {
  const { user, system } = process.threadCpuUsage()
  return (user + system) / 1000
}

async function messen(): Promise<void> {
  bevoelkern(lager, ANZAHL)
  const alles = app(lager)
  const { token } = anmelden(zustand, finden(zustand.mitglieder, 'm0'), 'beweis', 'Messung')
  const ids = kennungen()

  async function rufen(method: string, weg: string, inhalt?: object): Promise<number> {
    Object.assign(zustand.betrieb, { gebremst: {}, langeGebremst: {} })
    // Where something is looked for, it is a name.
    const frage = weg.includes('?') ? weg : `${weg}?q=m12`
    const anfrage = { method, headers: { Authorization: `Bearer ${token}` }, body: JSON.stringify(inhalt) }
    const antwort = await alles.request(frage, anfrage, { incoming: { socket: { remoteAddress: '::1' } } })
    await antwort.arrayBuffer()
    return antwort.status
  }

  async function gefuellt(path: string): Promise<string> {
    const [vorn = '', ...rest] = path.split(/:\w+(?:\{[^}]+\})?/)
    const moegliche = ids.map((id) => vorn + rest.map((teil) => id + teil).join(''))
    for (const weg of rest.length ? moegliche : []) if ((await rufen('GET', weg)) < 300) return weg
    return rest.length ? '' : path
  }

  const ergebnisse: { was: string; ms: number; erstes: number }[] = []
  async function merken(was: string, tun: () => unknown) {
    const werte: number[] = []
    for (let i = 0; i <= RUNDEN; i++) {
      // What has fallen due is measured by itself.
      faelligesTun(lager)
      const vorher = arbeit()
      await tun()
      werte.push(arbeit() - vorher)
    }
    const [erstes = 0, ...weitere] = werte
    ergebnisse.push({ was, erstes, ms: weitere.sort((a, b) => a - b)[RUNDEN >> 1] ?? 0 })
  }

  const wege = alles.routes.flatMap(({ method, path }) => (method === 'GET' ? [path] : []))
  const raum = `/me/fuer-dich?raum=${ids[2]}`
  for (const path of new Set([...wege, '/me/fuer-dich?modus=alle', '/me/fuer-dich?modus=zweiter', raum])) {
    const weg = /^.dev|\*/.test(path) ? '' : await gefuellt(path)
    if (weg) await merken(weg, () => rufen('GET', weg))
  }
  await merken('a message', () => rufen('POST', `/me/chats/${ids[0]}/messages`, { text: 'Hoi' }))
  await merken('what falls due after a change', () => {
    zustand.chats.letzteId++
    faelligesTun(lager)
  })
  for (const { was, ms, erstes } of ergebnisse.sort((a, b) => b.ms - a.ms).slice(0, ZEILEN)) {
    console.log(`${ms.toFixed(1).padStart(8)} ms, at first ${erstes.toFixed(0).padStart(5)}  ${was}`)
  }
  process.exit(ergebnisse.some(({ ms }) => ms > ZIEL_MS) ? 1 : 0)
}

void messen()
