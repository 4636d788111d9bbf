/**
 * `tsx scripts/messen/viele.ts [10000]`: how long the back end works for one call while it has so many members. Whatever
 * takes long holds up everybody else. Fails when a call of the app does so for more than its goal.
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

const lager = lagerImSpeicher()
const { zustand } = lager

/** What may stand in a path of m0's. */
function kennungen(): string[] {
  const mit = <T extends object>(tabelle: Record<string, T>, passt: (eines: T) => boolean) =>
    Object.keys(tabelle).find((id) => passt(tabelle[id] as T)) ?? ''
  const chat = mit(zustand.chats.chats, ({ leute }) => leute.includes('m0'))
  const freund = zustand.chats.chats[chat]?.leute.find((wer) => wer !== 'm0') ?? ''
  const raum = Object.keys(zustand.rooms.themen.m0 ?? {})[0] ?? ''
  return [chat, freund, raum, 'm0', 'm1', 'm2', 'e0', 'wandern', '1']
}

/** Milliseconds that this thread has worked: others on the machine take nothing from it. */
function arbeit(): number {
  const { user, system } = process.threadCpuUsage()
  return (user + system) / 1000
}

async function messen(): Promise<void> {
  const beginn = performance.now()
  bevoelkern(lager, ANZAHL)
  console.log(`${ANZAHL} members in ${Math.round(performance.now() - beginn)} ms`)
  const alles = app(lager)
  const { token } = anmelden(zustand, finden(zustand.mitglieder, 'm0'), 'beweis', 'Messung')
  const ids = kennungen()
  const headers = { Authorization: `Bearer ${token}` }
  const verbindung = { incoming: { socket: { remoteAddress: '127.0.0.1' } } }
  const rufen = async (method: string, weg: string, body?: unknown) => {
    Object.assign(zustand.betrieb, { gebremst: {}, langeGebremst: {} })
    const vorher = arbeit()
    const antwort = await alles.request(
      weg,
      { method, headers, body: body && JSON.stringify(body) } as RequestInit,
      verbindung,
    )
    await antwort.arrayBuffer()
    return { status: antwort.status, ms: arbeit() - vorher }
  }
  const mitte = (werte: number[]) => werte.toSorted((a, b) => a - b)[werte.length >> 1] ?? 0
  const ergebnisse: { was: string; ms: number; erster: number }[] = []
  const merken = async (was: string, tun: () => Promise<number>) => {
    const erster = await tun()
    const werte: number[] = []
    for (let i = 0; i < RUNDEN; i++) werte.push(await tun())
    ergebnisse.push({ was, ms: mitte(werte), erster })
  }
  const wege = new Set(alles.routes.filter(({ method }) => method === 'GET').map(({ path }) => path))
  const eigene = ['/me/fuer-dich?modus=alle', '/me/fuer-dich?modus=zweiter', `/me/fuer-dich?raum=${ids[2]}`]
  for (const path of [...wege, ...eigene]) {
    if (path.startsWith('/dev') || path.includes('*')) continue
    const [vorn = '', ...rest] = path.split(/:\w+(?:\{[^}]+\})?/)
    let weg = path
    for (const id of rest.length ? ids : []) {
      weg = vorn + rest.map((teil) => id + teil).join('')
      if ((await rufen('GET', weg)).status < 300) break
    }
    await merken(`GET ${weg}`, async () => (await rufen('GET', weg)).ms)
  }
  await merken(
    'POST message',
    async () => (await rufen('POST', `/me/chats/${ids[0]}/messages`, { text: 'Hoi' })).ms,
  )
  await merken('what falls due', async () => {
    zustand.chats.letzteId++
    const vorher = arbeit()
    faelligesTun(lager)
    return arbeit() - vorher
  })
  for (const { was, ms, erster } of ergebnisse.toSorted((a, b) => b.ms - a.ms).slice(0, 45)) {
    console.log(`${ms.toFixed(1).padStart(8)} ms  ${erster.toFixed(0).padStart(6)} first  ${was}`)
  }
  process.exit(ergebnisse.some(({ ms }) => ms > ZIEL_MS) ? 1 : 0)
}

void messen()
