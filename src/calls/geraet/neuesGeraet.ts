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
import { bauart } from '@/platform/geraet/bauart'
import { EIGENE_VERSION } from '@/shell/daten/einstellungen'
import { t } from '@/shell/texte'
import { anhalten } from '@/shell/ton/spieler'
import { zusammenfassung } from '../verbindung/bericht'
import type { Netz } from '../verbindung/netz'
import { GUTES_NETZ, type NurTonStand, nurTon } from '../verbindung/nurTon'
import { type Umfeld, type Verbindung, verbinden } from '../verbindung/verbindung'
import { kameraVorgabe, TON } from './kameraVorgabe'
import { netzBeobachten } from './netzBeobachten'

const MESSEN_S = 2

export interface Geraetestand {
  fehler: string
  stumm: boolean
  /** The own camera, while it is on. */
  bild?: MediaStream
  front: boolean
  ton: Tonwege
  netz: Pick<NurTonStand, 'an' | 'spar'>
}

interface Angaben {
  /** Whom the member talks with, for the notification that stands while they do. */
  name: string
  video: boolean
  /** Held before the face even without a picture. */
  laut: boolean
  /** A weak line makes the own picture smaller. With several it would for all of them. */
  spart: boolean
  melden: () => void
  /** Wanted from outside the call's screen. */
  auflegen: () => void
}

export type Geraet = ReturnType<typeof neuesGeraet>

/** A device has one call: the next one hangs up the one before. */
let laufenderAuflegen: (() => void) | undefined

/**
 * The member's own side of a call, with however many others: microphone and camera, where the sound comes out, and how
 * much the line can bear. At the end all of it is given back.
 */
export function neuesGeraet({ name, video, laut, spart, melden, auflegen }: Angaben) {
  const fassung = zusammenfassung()
  const leitungen = new Set<Verbindung>()
  const geliehen: (() => unknown)[] = []
  let stand: Geraetestand = {
    fehler: '',
    stumm: false,
    front: true,
    ton: { verfuegbar: [] },
    netz: GUTES_NETZ,
  }
  let zu = false
  let mikrofon: MediaStream | undefined
  let netz: Netz | undefined
  let netzstand = GUTES_NETZ
  let quer = false
  let mitVideo = false
  let weg = ''
  let kameraWechselt = false

  function aendern(neu: Partial<Geraetestand>): void {
    if (zu) return
    stand = { ...stand, ...neu }
    melden()
  }

  /** Whatever was waited for, the member may have left meanwhile: then it is given back at once. */
  function leihen(zurueck: () => unknown): void {
    if (zu) zurueck()
    else geliehen.push(zurueck)
  }

  const allen = (tun: (leitung: Verbindung) => unknown) => {
    for (const leitung of leitungen) void tun(leitung)
  }

  /** Answers whether there is a microphone; without one there is no call. */
  async function oeffnen(): Promise<boolean> {
    laufenderAuflegen?.()
    laufenderAuflegen = auflegen
    leihen(() => {
      if (laufenderAuflegen === auflegen) laufenderAuflegen = undefined
    })
    leihen(beimSchliessen(auflegen))
    anhalten()
    const darf = await erlaubnis(video)
    if (zu || !darf.mikro) return false
    mikrofon = await aufnehmen({ audio: TON, video: false }).catch(() => undefined)
    leihen(() => stoppen(mikrofon))
    if (zu || !mikrofon) return false
    tonEinrichten()
    leihen(netzBeobachten(netzNehmen))
    activateKeepAwakeAsync('anruf').catch(() => undefined)
    leihen(() => deactivateKeepAwake('anruf')?.catch(() => undefined))
    const uhr = setInterval(messen, MESSEN_S * 1000)
    leihen(() => clearInterval(uhr))
    if (video && darf.kamera) await kamera(true)
    else if (video) aendern({ fehler: ohneKamera() })
    return !zu
  }

  function tonEinrichten(): void {
    audioModus(true, laut)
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
      titel: name || 'VELUN',
      text: video ? t('gc.videoanruf', 'Videoanruf') : t('wa.sprachanruf', 'Sprachanruf'),
      auflegen: t('gc.auflegen', 'Auflegen'),
    }
    dienstStarten(worte, stand.bild !== undefined, auflegen).catch(() => undefined)
  }

  async function tonWeg(weg: Tonweg): Promise<void> {
    const wege = await audioWeg(weg).catch(() => undefined)
    if (wege) aendern({ ton: wege })
  }

  function netzNehmen(neu: Netz): void {
    const gewechselt = netz !== undefined && netz !== neu
    netz = neu
    if (!gewechselt || neu === 'keins') return
    allen((leitung) => leitung.neuVerbinden('netz'))
    allen((leitung) => leitung.grenzen())
  }

  /** The worst line decides whether the own picture goes out, and between two how large. */
  async function messen(): Promise<void> {
    const proben = await Promise.all([...leitungen].map((leitung) => leitung.messen()))
    const [probe] = proben.filter((eine) => eine !== undefined).sort((a, b) => a.stufe - b.stufe)
    if (!probe || zu) return
    weg = probe.weg || weg
    fassung.messung(probe, MESSEN_S, netzstand)
    const vorher = netzstand
    const gemessen = nurTon(vorher, probe)
    const neu = { ...gemessen, spar: spart && gemessen.spar }
    // Without a camera nothing can be taken away.
    netzstand = stand.bild ? neu : { ...neu, an: false }
    aendern({ netz: netzstand })
    if (vorher.an === netzstand.an && vorher.spar === netzstand.spar) return
    allen((leitung) => leitung.grenzen())
    allen((leitung) => leitung.eigenesSagen())
  }

  async function kamera(an: boolean, front = stand.front): Promise<void> {
    if (kameraWechselt || zu) return
    kameraWechselt = true
    // Phones open one camera at a time. Until the other one is there, its last picture stands.
    stoppen(stand.bild)
    if (!an) aendern({ bild: undefined })
    try {
      if (an) {
        const neu = await aufnehmen({ video: kameraVorgabe(front), audio: false })
        leihen(() => stoppen(neu))
        if (zu) return
        mitVideo = true
        aendern({ bild: neu, front, fehler: '' })
        if (stand.ton.aktiv === 'hoerer') void tonWeg('lautsprecher')
        dienst()
      }
      await Promise.all([...leitungen].map((leitung) => leitung.bildSetzen()))
    } catch {
      aendern({ bild: undefined, fehler: ohneKamera() })
    } finally {
      kameraWechselt = false
      allen((leitung) => leitung.eigenesSagen())
    }
  }

  return {
    stand: () => stand,
    oeffnen,
    tasten: {
      kamera,
      wenden: () => kamera(true, !stand.front),
      tonWeg,
      stummen(stumm: boolean): void {
        for (const spur of mikrofon?.getAudioTracks() ?? []) spur.enabled = !stumm
        aendern({ stumm })
      },
    },

    /** One more device to talk with. */
    verbinden(mit: Pick<Umfeld, 'ice' | 'bietet' | 'senden' | 'melden' | 'gesagt'>): Verbindung {
      const neue = verbinden({
        ...mit,
        strom: mikrofon as MediaStream,
        bild: () => stand.bild?.getVideoTracks()[0],
        lage: () => ({ netz: netz ?? '', personen: Math.max(2, leitungen.size + 1) }),
        eigenes: () => ({
          video: stand.bild !== undefined,
          nurTon: netzstand.an,
          spar: netzstand.spar,
          quer,
        }),
        neustart: fassung.neuverbindung,
      })
      leitungen.add(neue)
      return neue
    },

    trennen(leitung: Verbindung): void {
      leitung.schliessen()
      leitungen.delete(leitung)
      allen((eine) => eine.grenzen())
    },

    /** The device is held in another way. */
    gedreht(neu: boolean): void {
      if (neu === quer) return
      quer = neu
      allen((leitung) => leitung.eigenesSagen())
    },

    fehlerWeg: () => aendern({ fehler: '' }),

    schliessen(): void {
      if (zu) return
      zu = true
      for (const zurueck of geliehen.reverse()) zurueck()
      allen((leitung) => leitung.schliessen())
    },

    /** By what way sound and picture went. */
    weg: () => weg,

    bericht: (seit: number, personen: number) =>
      fassung.ergebnis({
        plattform: bauart().plattform,
        app_version: EIGENE_VERSION,
        video: mitVideo,
        personen,
        netz: netz ?? '',
        dauer_s: Math.round((Date.now() - seit) / 1000),
      }),
  }
}

function stoppen(strom?: MediaStream): void {
  for (const spur of strom?.getTracks() ?? []) spur.stop()
}

export const ohneMikrofon = () =>
  t(
    'wa.kein_mikro_app',
    'Ohne Mikrofon-Erlaubnis geht kein Anruf. Erlaube das Mikrofon für VELUN in den Einstellungen und ruf nochmals an.',
  )
const ohneKamera = () =>
  t('wa.keine_kamera', 'Ohne Kamera-Erlaubnis geht kein Video — der Anruf läuft mit Ton weiter.')
