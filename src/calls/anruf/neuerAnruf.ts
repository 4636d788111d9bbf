import { rufton } from '@/platform/anruf/rufton'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { hoererkreis } from '@/shell/daten/hoererkreis'
import type { Anrufdaten } from '../anrufdaten'
import { type Geraetestand, neuesGeraet, ohneMikrofon } from '../geraet/neuesGeraet'
import type { Verbindung, Verbindungsstand } from '../verbindung/verbindung'
import { abfrageMs } from './abfrageMs'
import type { Post } from './post'

const ENDEN = ['abgelehnt', 'verpasst', 'besetzt', 'beendet'] as const
export type Anrufende = (typeof ENDEN)[number]

export interface Anrufstand extends Geraetestand {
  phase: 'klingelt' | 'verbindet' | 'laeuft' | 'vorbei'
  ende?: Anrufende
  /** The call of several in which it goes on, and whether the own camera was on. */
  gruppe?: { id: string; kamera: boolean }
  /** When the two first heard each other. */
  seit?: number
  /** Missing until there is something to connect. */
  leitung?: Verbindungsstand
}

export type Anruf = ReturnType<typeof neuerAnruf>

/** One call between two members, from the first tone to the last. It begins at once. */
export function neuerAnruf(daten: Anrufdaten, post: Post) {
  const { hoeren, melden } = hoererkreis()
  const geraet = neuesGeraet({
    name: daten.name,
    video: daten.video,
    laut: daten.video,
    spart: true,
    melden: () => aendern(geraet.stand()),
    auflegen,
  })
  let stand: Anrufstand = { phase: 'verbindet', ...geraet.stand() }
  let vorbei = false
  let verbindung: Verbindung | undefined
  let ruftonAus: (() => void) | undefined
  let unruhe = Number.NEGATIVE_INFINITY

  function aendern(neu: Partial<Anrufstand>): void {
    stand = { ...stand, ...neu }
    melden()
  }

  /** Its player is gone then, and must not be touched again. */
  function ruftonEnden(): void {
    ruftonAus?.()
    ruftonAus = undefined
  }

  async function beginnen(): Promise<void> {
    // From the first tone, also while the phone asks for the microphone: who doesn't ask for news counts as gone.
    if (daten.ich) void abfragen()
    const offen = await geraet.oeffnen()
    if (vorbei) return
    if (!offen) {
      enden('beendet', { fehler: ohneMikrofon() })
      return
    }
    const neue = geraet.verbinden({
      ice: daten.ice,
      bietet: daten.ich,
      senden: post.senden,
      melden: leitungNehmen,
      gesagt({ ende, gruppe }) {
        if (ende) enden('beendet')
        else if (gruppe) void folgen(gruppe)
      },
    })
    verbindung = neue
    leitungNehmen()
    if (daten.ich) {
      void neue.anbieten()
      ruftonAus = rufton()
      aendern({ phase: 'klingelt' })
    } else void abfragen()
  }

  function leitungNehmen(): void {
    if (!verbindung || vorbei) return
    const leitung = { ...verbindung.stand }
    if (leitung.unterbrochen || (stand.seit && !leitung.verbunden)) unruhe = Date.now()
    else unruhe = Math.max(unruhe, leitung.gesucht ?? unruhe)
    if (leitung.verbunden && !stand.seit) {
      ruftonEnden()
      aendern({ leitung, phase: 'laeuft', seit: Date.now() })
      geraet.fehlerWeg()
    } else aendern({ leitung })
  }

  /** One question at a time, so that each signal comes once. */
  async function abfragen(): Promise<void> {
    let nach = 0
    while (!vorbei) {
      try {
        const { stand: anruf, signale } = await post.holen(nach)
        if (vorbei) return
        // A back end may say more of a call than how it ends.
        const ende = ENDEN.find((eines) => eines === anruf.status)
        if (ende === 'beendet') await folgen()
        if (ende) return enden(ende)
        if (anruf.status === 'angenommen' && stand.phase === 'klingelt') {
          ruftonEnden()
          aendern({ phase: 'verbindet' })
        }
        for (const signal of signale.filter(({ id }) => id > nach)) {
          nach = signal.id
          void verbindung?.empfangen(signal)
        }
      } catch (grund) {
        // Without a line the call may go on by itself; without a right to it there is none.
        if (grund instanceof ApiFehler && [403, 404].includes(grund.status)) {
          enden('beendet', { fehler: grund.message })
          return
        }
      }
      const pause = abfrageMs({
        verbunden: verbindung?.stand.verbunden ?? false,
        klingelt: stand.phase === 'klingelt',
        unruheMs: Date.now() - unruhe,
      })
      await new Promise((weiter) => setTimeout(weiter, pause))
    }
  }

  /** Into the call of several that this one has become. What the other device names counts only if the back end does. */
  async function folgen(genannt?: string): Promise<void> {
    const id = await post.gruppe()
    if (id && (!genannt || genannt === id)) weiterIn(id)
  }

  const weiterIn = (id: string) =>
    enden('beendet', { gruppe: { id, kamera: geraet.stand().bild !== undefined } })

  function auflegen(): void {
    verbindung?.sagen({ ende: true })
    enden('beendet')
  }

  /** At once for the member: what the back end has to know follows. */
  function enden(ende: Anrufende, dazu: Partial<Pick<Anrufstand, 'fehler' | 'gruppe'>> = {}): void {
    if (vorbei) return
    vorbei = true
    ruftonEnden()
    aendern({ phase: 'vorbei', ende, fehler: '', bild: undefined, leitung: undefined, ...dazu })
    geraet.schliessen()
    void post.beenden(geraet.weg())
    if (stand.seit) void post.berichten(geraet.bericht(stand.seit, 2))
  }

  void beginnen()

  return {
    hoeren,
    stand: () => stand,
    auflegen,
    tasten: geraet.tasten,
    gedreht: geraet.gedreht,

    /** Adds others to the call, which goes on as one of several. */
    async dazuholen(wen: readonly string[]): Promise<void> {
      const id = await post.dazuholen(wen, daten.video || stand.bild !== undefined)
      verbindung?.sagen({ gruppe: id })
      weiterIn(id)
    },
  }
}
