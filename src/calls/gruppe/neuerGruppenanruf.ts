import { ApiFehler } from '@/shell/daten/ApiFehler'
import { hoererkreis } from '@/shell/daten/hoererkreis'
import { t } from '@/shell/texte'
import { type Geraetestand, neuesGeraet, ohneMikrofon } from '../geraet/neuesGeraet'
import type { GruppenanrufDrin, Teilnehmer } from '../typen'
import type { Verbindung, Verbindungsstand } from '../verbindung/verbindung'
import { voruebergehend } from '../verbindung/zustellen'
import type { Beitritt } from './beitritt'
import type { Gruppenpost } from './gruppenpost'

const ALLE_MS = 800

interface Gegenueber extends Teilnehmer {
  leitung: Verbindungsstand
}

export interface Gruppenstand extends Geraetestand {
  phase: 'verbindet' | 'laeuft' | 'vorbei'
  /** Why it is over, where the member did not leave by themselves. */
  ende?: string
  /** The name of the group that talks, where it is one. */
  gruppe?: string
  andere: Gegenueber[]
  /** The member's own, as the others see it. */
  foto?: string | null
  /** The names of those who have not answered yet. */
  klingelt: string[]
  /** It goes on there, with the camera on or off: too many talk for each device to reach each other one. */
  website?: { kamera: boolean }
}

export type Gruppenanruf = ReturnType<typeof neuerGruppenanruf>

/** Of two it is one who offers. Ids are compared as texts, which a back end may write as numbers: "10" comes before "9". */
const bietetAn = (ich: string, wer: string): boolean => String(ich) < String(wer)

/** The member's part in a call of several: a connection with each other one. It joins at once. */
export function neuerGruppenanruf({ gruppe, video }: Beitritt, post: Gruppenpost) {
  const { hoeren, melden } = hoererkreis()
  const geraet = neuesGeraet({
    name: gruppe ?? '',
    video,
    laut: true,
    spart: false,
    melden: () => aendern(geraet.stand()),
    auflegen: () => enden(),
  })
  const paare = new Map<string, { kennung?: string; leitung: Verbindung }>()
  let stand: Gruppenstand = {
    phase: 'verbindet',
    gruppe,
    andere: [],
    klingelt: [],
    ...geraet.stand(),
  }
  let vorbei = false
  let leute: Teilnehmer[] = []
  let kennung = ''
  let seit = 0
  let meiste = 2

  function aendern(neu: Partial<Gruppenstand>): void {
    stand = { ...stand, ...neu }
    melden()
  }

  // Who calls is in it from the first tone, also while the phone asks for the microphone: where nobody is, it rings no more.
  const offen = geraet.oeffnen()

  async function beginnen(): Promise<void> {
    if (await eintreten()) seit = Date.now()
  }

  /** Also after a long time without a line, when the others have stopped counting on the member. */
  async function eintreten(): Promise<boolean> {
    try {
      const drin = await post.beitreten()
      kennung = drin.kennung
      const mikrofon = await offen
      // The member has left while the back end let them in.
      if (vorbei) void post.verlassen(kennung)
      else if (drin.modus !== 'mesh') aufWebsite()
      else if (!mikrofon) enden(ohneMikrofon())
      if (vorbei) return false
      for (const wer of paare.keys()) trennen(wer)
      abgleichen(drin.teilnehmer, drin)
      aendern({ phase: 'laeuft', gruppe: drin.gruppe })
      void abfragen(drin)
      return true
    } catch (grund) {
      // In a call that runs the next poll leads here again.
      if (!seit || !voruebergehend(grund)) enden((grund as Error).message)
      return false
    }
  }

  /** One question at a time, so that each signal comes once. */
  async function abfragen(drin: GruppenanrufDrin): Promise<void> {
    let nach = 0
    while (!vorbei) {
      try {
        const neues = await post.holen(nach)
        if (vorbei) return
        const { status, modus } = neues.stand
        const anderswo = neues.kennung !== undefined && String(neues.kennung) !== String(kennung)
        // It is over, or another device of the member's has taken over.
        if (status !== 'laeuft' || anderswo) return enden(t('gc.anruf_beendet', 'Anruf beendet.'))
        if (modus === 'sfu') return aufWebsite()
        abgleichen(neues.stand.teilnehmer, drin)
        for (const signal of neues.signale) {
          nach = Math.max(nach, signal.id)
          const paar = paare.get(signal.von)
          // Of an earlier time that they were in the call.
          if (paar?.kennung === signal.von_kennung) void paar.leitung.empfangen(signal)
        }
      } catch (grund) {
        const status = grund instanceof ApiFehler ? grund.status : 0
        if (status === 404) enden((grund as Error).message)
        else if (status === 403 && (await eintreten())) return
      }
      await new Promise((weiter) => setTimeout(weiter, ALLE_MS))
    }
  }

  /** Connects with whoever has come, and lets go of whoever has left. */
  function abgleichen(neu: Teilnehmer[], { ice = [] }: GruppenanrufDrin): void {
    leute = neu
    const ich = leute.find((einer) => einer.ich)?.user_id ?? ''
    const da = leute.filter((einer) => einer.status === 'drin' && !einer.ich)
    for (const [wer, paar] of paare) {
      if (!da.some((einer) => einer.user_id === wer && einer.kennung === paar.kennung)) trennen(wer)
    }
    for (const einer of da) {
      const wer = einer.user_id
      if (paare.has(wer)) continue
      const bietet = bietetAn(ich, wer)
      const leitung = geraet.verbinden({
        ice,
        bietet,
        senden: post.senden(einer, () => paare.get(wer)?.kennung === einer.kennung),
        melden: zeigen,
      })
      paare.set(wer, { kennung: einer.kennung, leitung })
      if (bietet) void leitung.anbieten()
    }
    meiste = Math.max(meiste, paare.size + 1)
    zeigen()
  }

  function trennen(wer: string): void {
    const paar = paare.get(wer)
    paare.delete(wer)
    if (paar) geraet.trennen(paar.leitung)
  }

  function zeigen(): void {
    if (vorbei) return
    aendern({
      foto: leute.find((einer) => einer.ich)?.foto,
      andere: leute.flatMap((einer) => {
        const leitung = paare.get(einer.user_id)?.leitung.stand
        return leitung ? { ...einer, leitung: { ...leitung } } : []
      }),
      klingelt: leute.filter(({ status }) => status === 'klingelt').map((einer) => einer.name),
    })
  }

  function schliessen(wie: Pick<Gruppenstand, 'ende' | 'website'>): void {
    vorbei = true
    aendern({ phase: 'vorbei', fehler: '', bild: undefined, andere: [], klingelt: [], ...wie })
    geraet.schliessen()
  }

  /** At once for the member: what the back end has to know follows. */
  function enden(ende?: string): void {
    if (vorbei) return
    schliessen({ ende })
    void post.verlassen(kennung)
    if (seit) void post.berichten(geraet.bericht(seit, meiste))
  }

  /** The member stays in the call. */
  function aufWebsite(): void {
    schliessen({ website: { kamera: geraet.stand().bild !== undefined } })
  }

  void beginnen()

  return { hoeren, stand: () => stand, verlassen: () => enden(), tasten: geraet.tasten }
}
