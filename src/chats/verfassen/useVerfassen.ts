import { useRef, useState } from 'react'
import { neuerName } from '@/shell/daten/neuerName'
import { binnen } from '../binnen'
import type { Chatart } from '../chatart'
import type { Nachricht } from '../typen'
import { abgeschickt, antwort, bearbeitung, type Entwurf, geaendert, gescheitert, imFeld } from './entwurf'
import { useEntwuerfe } from './useEntwuerfe'

/** So often at most the other side hears that the member is typing. */
const TIPPT_MS = 4000

/** So long a message waits for the one before it to be sent. */
const GEDULD_MS = 10_000

/** So long a draft that has just come forward is not sent: a second tap was meant for the one before it. */
const DOPPELT_MS = 500

interface Optionen {
  /** Of the chat: its drafts belong to it. */
  id: string
  art: Chatart
  nachrichten?: readonly Nachricht[]
  entwurf?: string
  /** Shows a failure; the empty text takes the last one away. */
  melden: (fehler: string) => void
}

/** What the member writes in a chat, and how it is sent. */
export interface Verfassen {
  entwurf: Entwurf
  /** Answers whether it has arrived. */
  senden: (erwaehnt?: number[]) => Promise<boolean>
  /** Something sent has not arrived yet. */
  unterwegs: boolean
  textSetzen: (text: string) => void
  /** Rises with each answer or edit that begins: time for the composer to take the focus anew. */
  begonnen: number
  antworten: (nachricht: Nachricht) => void
  bearbeiten: (nachricht: Nachricht) => void
  /** Ends an edit with its words, or drops the quote alone. */
  loslassen: () => void
}

export function useVerfassen({ id, art, nachrichten, entwurf = '', melden }: Optionen): Verfassen {
  const { entwuerfe, jetzt, aendern } = useEntwuerfe(id, entwurf, nachrichten)
  const vorgerueckt = useRef(0)
  const davor = useRef<Promise<unknown>>(Promise.resolve())
  const getippt = useRef(0)
  const [begonnen, setBegonnen] = useState(0)
  const [unterwegs, setUnterwegs] = useState(0)

  async function senden(erwaehnt: number[] = []): Promise<boolean> {
    // A second tap can come before the emptied field is drawn.
    const feld = imFeld(jetzt())
    const dieser = { ...feld, versand: feld.versand ?? neuerName() }
    const text = dieser.text.trim()
    if (!text || Date.now() - vorgerueckt.current < DOPPELT_MS) return false
    aendern(abgeschickt)
    if (jetzt().length) vorgerueckt.current = Date.now()
    melden('')
    const dieses = binnen(GEDULD_MS, davor.current).then(() => abschicken(dieser, text, erwaehnt))
    davor.current = dieses.catch(() => undefined)
    setUnterwegs((andere) => andere + 1)
    try {
      await dieses
      return true
    } catch (fehler) {
      melden((fehler as Error).message)
      aendern((alle) => gescheitert(alle, dieser))
      return false
    } finally {
      setUnterwegs((andere) => andere - 1)
    }
  }

  async function abschicken(
    dieser: Required<Pick<Entwurf, 'versand'>> & Entwurf,
    text: string,
    erwaehnt: number[],
  ) {
    const { antwortAuf, bearbeitet, versand } = dieser
    if (bearbeitet) await art.bearbeiten?.(bearbeitet, text)
    else await art.senden({ text, antwort_auf: antwortAuf?.id, erwaehnt, versand })
  }

  function tippenMelden() {
    if (!art.tippt || Date.now() - getippt.current <= TIPPT_MS) return
    getippt.current = Date.now()
    art.tippt()
  }

  return {
    entwurf: imFeld(entwuerfe),
    senden,
    unterwegs: unterwegs > 0,
    textSetzen(text) {
      aendern((alle) => geaendert(alle, { text }))
      if (text) tippenMelden()
    },
    begonnen,
    antworten(nachricht) {
      aendern((alle) => antwort(alle, nachricht))
      setBegonnen(begonnen + 1)
    },
    bearbeiten(nachricht) {
      aendern((alle) => bearbeitung(alle, nachricht))
      setBegonnen(begonnen + 1)
    },
    loslassen: () =>
      aendern((alle) =>
        imFeld(alle).bearbeitet ? abgeschickt(alle) : geaendert(alle, { antwortAuf: undefined }),
      ),
  }
}
