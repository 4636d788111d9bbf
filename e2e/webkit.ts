/** Reads back in a long chat in WebKit, the engine of iPhones, and tells each leap: see the README. */
import { spawn } from 'node:child_process'
import { setTimeout as warten } from 'node:timers/promises'
import { anmelden } from '../backend/auth/sitzungen'
import { velunStarten } from './starten'

const TREIBER = 'http://127.0.0.1:4444/session'
const NACHRICHTEN = 1500

/** More rows than pass by in one frame. */
const SPRUNG = 10

async function rufen<T>(weg: string, mit: object): Promise<T> {
  const antwort = await fetch(TREIBER + weg, { method: 'POST', body: JSON.stringify(mit) })
  const { value } = (await antwort.json()) as { value: T }
  if (!antwort.ok) throw new Error(JSON.stringify(value))
  return value
}

/** Runs in the page: the number of the first message in the window, frame by frame on the way up. */
async function zuruecklesen(bilder: number): Promise<number[]> {
  const nummern: number[] = []
  const mitte = document.elementsFromPoint(innerWidth / 2, innerHeight / 2)
  const rolle = mitte.find((eine) => eine.scrollHeight > 2 * eine.clientHeight)
  if (!rolle) return nummern
  for (let bild = 0; bild < bilder; bild++) {
    rolle.scrollTop -= 60
    await new Promise(requestAnimationFrame)
    const { top } = rolle.getBoundingClientRect()
    const texte = document.createTreeWalker(rolle, NodeFilter.SHOW_TEXT)
    while (texte.nextNode()) {
      const nummer = /^Nachricht (\d+)$/.exec(texte.currentNode.nodeValue ?? '')?.[1]
      const oben = texte.currentNode.parentElement?.getBoundingClientRect().top ?? 0
      if (nummer && oben >= top) {
        nummern.push(Number(nummer))
        break
      }
    }
  }
  return nummern
}

async function versuchen() {
  const velun = await velunStarten()
  const worte = Array.from({ length: NACHRICHTEN }, (_, i) => `Nachricht ${i}`)
  velun.gespraech(['lea', 'noah'], ...worte)
  const { token } = anmelden(velun.lager.zustand, velun.mitglied('lea'), 'beweis')
  const treiber = spawn('WebKitWebDriver', ['--port=4444'], { stdio: 'inherit' })
  process.on('exit', () => treiber.kill())
  await warten(1000)

  const { sessionId } = await rufen<{ sessionId: string }>('', {
    capabilities: { alwaysMatch: { timeouts: { script: 60_000 } } },
  })
  const seite = `/${sessionId}`
  await rufen(`${seite}/url`, { url: `${velun.adresse}/favicon.ico` })
  await rufen(`${seite}/execute/sync`, {
    script: 'localStorage.setItem("velun_token", arguments[0])',
    args: [token],
  })
  await rufen(`${seite}/url`, { url: `${velun.adresse}/chat/lea-noah` })
  await warten(10_000)
  const nummern = await rufen<number[]>(`${seite}/execute/async`, {
    script: `(${zuruecklesen})(arguments[0]).then(arguments[1], arguments[1])`,
    args: [300],
  })
  await fetch(TREIBER + seite, { method: 'DELETE' })

  const spruenge = nummern.filter((nummer, i) => Math.abs(nummer - (nummern[i - 1] ?? nummer)) > SPRUNG)
  console.log(`From message ${nummern[0]} to ${nummern.at(-1)}, leaps: ${spruenge.join(', ') || 'none'}`)
  process.exit(nummern.length && !spruenge.length ? 0 : 1)
}

versuchen()
