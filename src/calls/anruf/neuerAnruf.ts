import Constants from 'expo-constants'
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import {
  audioModus,
  audioWeg,
  audioWegeHoeren,
  beimSchliessen,
  dienstStarten,
  dienstStoppen,
} from '@/platform/anruf/bruecke'
import { aufnehmen, erlaubnis } from '@/platform/anruf/medien'
import type { Tonweg, Tonwege } from '@/platform/anruf/typen'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { hoererkreis } from '@/shell/daten/hoererkreis'
import { t } from '@/shell/texte'
import { anhalten } from '@/shell/ton/spieler'
import type { Anrufdaten } from '../anrufdaten'
import type { Anrufstatus } from '../typen'
import { zusammenfassung } from '../verbindung/bericht'
import type { Netz } from '../verbindung/netz'
import { GUTES_NETZ, type NurTonStand, nurTon } from '../verbindung/nurTon'
import { type Verbindung, type Verbindungsstand, verbinden } from '../verbindung/verbindung'
import { abfrageMs } from './abfrageMs'
import { kameraVorgabe, TON } from './kameraVorgabe'
import { netzBeobachten } from './netzBeobachten'
import type { Post } from './post'
import { rufton } from './rufton'

const MESSEN_S = 2

export type Anrufende = Exclude<Anrufstatus, 'klingelt' | 'angenommen'>

export interface Anrufstand {
  phase: 'klingelt' | 'verbindet' | 'laeuft' | 'vorbei'
  ende?: Anrufende
  /** When the two first heard each other. */
  seit?: number
  fehler: string
  stumm: boolean
  /** The own camera, while it is on. */
  bild?: MediaStream
  front: boolean
  ton: Tonwege
  /** Missing until there is something to connect. */
  leitung?: Verbindungsstand
  netz: Pick<NurTonStand, 'an' | 'spar'>
  /** As measured last: how good the connection is, and how large the other's picture. */
  gemessen?: { stufe: number; breite: number; hoehe: number }
}

export type Anruf = ReturnType<typeof neuerAnruf>

/** One call between two members, from the first tone to the last. It begins at once. */
export function neuerAnruf(daten: Anrufdaten, post: Post) {
  const { hoeren, melden } = hoererkreis()
  const fassung = zusammenfassung()
  /** What has to be given back at the end. */
  const geliehen: (() => unknown)[] = []
  let stand: Anrufstand = {
    phase: 'verbindet',
    fehler: '',
    stumm: false,
    front: true,
    ton: { verfuegbar: [] },
    netz: GUTES_NETZ,
  }
  let vorbei = false
  let verbindung: Verbindung | undefined
  let mikrofon: MediaStream | undefined
  let ruftonAus: (() => void) | undefined
  let netz: Netz | undefined
  let netzstand = GUTES_NETZ
  let quer = false
  let unruhe = Number.NEGATIVE_INFINITY
  let mitVideo = false
  let weg = ''
  let kameraWechselt = false

  function aendern(neu: Partial<Anrufstand>): void {
    stand = { ...stand, ...neu }
    melden()
  }

  /** Whatever was waited for, the member may have left meanwhile: then it is given back at once. */
  function leihen(zurueck: () => unknown): void {
    if (vorbei) zurueck()
    else geliehen.push(zurueck)
  }

  async function beginnen(): Promise<void> {
    leihen(beimSchliessen(auflegen))
    anhalten()
    const darf = await erlaubnis(daten.video)
    if (vorbei) return
    const strom = darf.mikro
      ? await aufnehmen({ audio: TON, video: false }).catch(() => undefined)
      : undefined
    if (!strom) {
      enden('beendet', ohneMikrofon())
      return
    }
    leihen(() => stoppen(strom))
    if (vorbei) return
    mikrofon = strom
    tonEinrichten()
    leihen(netzBeobachten(netzNehmen))
    activateKeepAwakeAsync('anruf').catch(() => undefined)
    leihen(() => deactivateKeepAwake('anruf')?.catch(() => undefined))

    const neue = verbinden({
      ice: daten.ice,
      bietet: daten.ich,
      strom,
      bild: () => stand.bild?.getVideoTracks()[0],
      lage: () => ({ netz: netz ?? '', personen: 2 }),
      eigenes: () => ({ video: stand.bild !== undefined, nurTon: netzstand.an, spar: netzstand.spar, quer }),
      senden: post.senden,
      melden: leitungNehmen,
      gesagt: ({ ende }) => ende && enden('beendet'),
    })
    verbindung = neue
    leitungNehmen()
    if (daten.video && darf.kamera) await kamera(true)
    if (vorbei) return
    if (daten.video && !darf.kamera) aendern({ fehler: ohneKamera() })
    if (daten.ich) {
      void neue.anbieten()
      ruftonAus = rufton()
      aendern({ phase: 'klingelt' })
    }
    void abfragen()
    const uhr = setInterval(messen, MESSEN_S * 1000)
    leihen(() => clearInterval(uhr))
  }

  function tonEinrichten(): void {
    audioModus(true, daten.video)
    leihen(() => audioModus(false))
    leihen(
      audioWegeHoeren((wege) => {
        const neu = wege.verfuegbar.includes('bluetooth') && !stand.ton.verfuegbar.includes('bluetooth')
        aendern({ ton: wege })
        if (neu && wege.aktiv !== 'bluetooth') void tonWeg('bluetooth')
      }),
    )
    dienst()
    leihen(() => dienstStoppen().catch(() => undefined))
  }

  /** A phone lets the camera go on behind other apps only where the service has asked for it. */
  function dienst(): void {
    const worte = {
      kanal: t('wa.anrufe', 'Anrufe'),
      titel: daten.name || 'VELUN',
      text: daten.video ? t('gc.videoanruf', 'Videoanruf') : t('wa.sprachanruf', 'Sprachanruf'),
      auflegen: t('gc.auflegen', 'Auflegen'),
    }
    dienstStarten(worte, stand.bild !== undefined, auflegen).catch(() => undefined)
  }

  const tonWeg = async (weg: Tonweg) => {
    const wege = await audioWeg(weg).catch(() => undefined)
    if (wege && !vorbei) aendern({ ton: wege })
  }

  function netzNehmen(neu: Netz): void {
    const gewechselt = netz !== undefined && netz !== neu
    netz = neu
    if (!gewechselt || neu === 'keins' || !stand.seit) return
    verbindung?.neuVerbinden('netz')
    verbindung?.grenzen()
  }

  function leitungNehmen(): void {
    if (!verbindung || vorbei) return
    const leitung = { ...verbindung.stand }
    if (leitung.neustarts > (stand.leitung?.neustarts ?? 0)) fassung.neuverbindung()
    if (leitung.unterbrochen || (stand.seit && !leitung.verbunden)) unruhe = Date.now()
    if (leitung.verbunden && !stand.seit) {
      ruftonAus?.()
      aendern({ leitung, phase: 'laeuft', seit: Date.now(), fehler: '' })
    } else aendern({ leitung })
  }

  /** One question at a time, so that each signal comes once. */
  async function abfragen(): Promise<void> {
    let nach = 0
    while (!vorbei) {
      try {
        const { stand: anruf, signale } = await post.holen(nach)
        if (vorbei) return
        if (anruf.status !== 'klingelt' && anruf.status !== 'angenommen') {
          enden(anruf.status)
          return
        }
        if (anruf.status === 'angenommen' && stand.phase === 'klingelt') {
          ruftonAus?.()
          aendern({ phase: 'verbindet' })
        }
        for (const signal of signale.filter(({ id }) => id > nach)) {
          nach = signal.id
          void verbindung?.empfangen(signal)
        }
      } catch (grund) {
        // Without a line the call may go on by itself; without a right to it there is none.
        if (grund instanceof ApiFehler && [403, 404].includes(grund.status)) {
          enden('beendet', grund.message)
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

  async function messen(): Promise<void> {
    const probe = await verbindung?.messen()
    if (!probe || vorbei) return
    weg = probe.weg || weg
    fassung.messung(probe, MESSEN_S, netzstand)
    const vorher = netzstand
    const neu = nurTon(vorher, probe)
    // Without a camera nothing can be taken away.
    netzstand = stand.bild ? neu : { ...neu, an: false }
    const { stufe, breite, hoehe } = probe
    aendern({ gemessen: { stufe, breite, hoehe }, netz: netzstand })
    if (vorher.an === netzstand.an && vorher.spar === netzstand.spar) return
    verbindung?.grenzen()
    verbindung?.eigenesSagen()
  }

  async function kamera(an: boolean, front = stand.front): Promise<void> {
    if (kameraWechselt || vorbei) return
    kameraWechselt = true
    // Phones open one camera at a time.
    stoppen(stand.bild)
    aendern({ bild: undefined, front })
    try {
      if (an) {
        const neu = await aufnehmen({ video: kameraVorgabe(front), audio: false })
        leihen(() => stoppen(neu))
        if (vorbei) return
        mitVideo = true
        aendern({ bild: neu, fehler: '' })
        if (stand.ton.aktiv === 'hoerer') void tonWeg('lautsprecher')
        dienst()
      }
      await verbindung?.bildSetzen()
    } catch {
      if (!vorbei) aendern({ bild: undefined, fehler: ohneKamera() })
    } finally {
      kameraWechselt = false
      verbindung?.eigenesSagen()
    }
  }

  function auflegen(): void {
    verbindung?.sagen({ ende: true })
    enden('beendet')
  }

  /** At once for the member: what the back end has to know follows. */
  function enden(ende: Anrufende, fehler = ''): void {
    if (vorbei) return
    vorbei = true
    ruftonAus?.()
    for (const zurueck of geliehen.reverse()) zurueck()
    aendern({ phase: 'vorbei', ende, fehler, bild: undefined, leitung: undefined })
    verbindung?.schliessen()
    void post.beenden(weg)
    if (!stand.seit) return
    const bericht = fassung.ergebnis({
      app_version: Constants.expoConfig?.version ?? '',
      video: mitVideo,
      personen: 2,
      netz: netz ?? '',
      dauer_s: Math.round((Date.now() - stand.seit) / 1000),
    })
    void post.berichten(bericht)
  }

  void beginnen()

  return {
    hoeren,
    stand: () => stand,
    auflegen,
    kamera,
    wenden: () => kamera(true, !stand.front),
    tonWeg,
    stummen(stumm: boolean): void {
      for (const spur of mikrofon?.getAudioTracks() ?? []) spur.enabled = !stumm
      aendern({ stumm })
    },
    /** The device is held in another way. */
    gedreht(neu: boolean): void {
      if (neu === quer) return
      quer = neu
      verbindung?.eigenesSagen()
    },
  }
}

function stoppen(strom?: MediaStream): void {
  for (const spur of strom?.getTracks() ?? []) spur.stop()
}

const ohneMikrofon = () =>
  t(
    'wa.kein_mikro_app',
    'Ohne Mikrofon-Erlaubnis geht kein Anruf. Erlaube das Mikrofon für VELUN in den Einstellungen und ruf nochmals an.',
  )
const ohneKamera = () =>
  t('wa.keine_kamera', 'Ohne Kamera-Erlaubnis geht kein Video — der Anruf läuft mit Ton weiter.')
