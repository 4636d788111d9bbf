import { useRef, useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { binnen } from '../binnen'
import { istAnfrage } from '../istAnfrage'
import type { ChatVerlauf, Nachricht } from '../typen'
import type { useVerlauf } from '../useVerlauf'
import { mitWorten } from '../verlaufMischen'
import { abgeschickt, antwort, bearbeitung, type Entwurf, geaendert, gescheitert, imFeld } from './entwurf'
import { useEntwuerfe } from './useEntwuerfe'

/** So often at most the other side hears that the member is typing. */
const TIPPT_MS = 4000

/** So long a message waits for the one before it to be sent. */
const GEDULD_MS = 10_000

/** So long a draft that has just come forward is not sent: a second tap was meant for the one before it. */
const DOPPELT_MS = 500

interface Optionen extends Pick<ReturnType<typeof useVerlauf>, 'laden' | 'nachrichtAendern'> {
  id: string
  verlauf?: ChatVerlauf
  entwurf?: string
  /** Shows a failure; the empty text takes the last one away. */
  melden: (fehler: string) => void
}

/** What the member writes in a chat, and how it is sent. */
export function useVerfassen({ id, entwurf = '', verlauf, laden, nachrichtAendern, melden }: Optionen) {
  const { entwuerfe, jetzt, aendern } = useEntwuerfe(id, entwurf, verlauf?.nachrichten)
  const vorgerueckt = useRef(0)
  const davor = useRef<Promise<unknown>>(Promise.resolve())
  const tippenMelden = useTippenMelden(id)
  const [begonnen, setBegonnen] = useState(0)
  const [unterwegs, setUnterwegs] = useState(0)

  async function senden() {
    // A second tap can come before the emptied field is drawn.
    const feld = imFeld(jetzt())
    const dieser = { ...feld, versand: feld.versand ?? neuerName() }
    const text = dieser.text.trim()
    if (!text || Date.now() - vorgerueckt.current < DOPPELT_MS) return
    aendern(abgeschickt)
    if (jetzt().length) vorgerueckt.current = Date.now()
    melden('')
    const dieses = binnen(GEDULD_MS, davor.current).then(() => abschicken(dieser, text))
    davor.current = dieses.catch(() => undefined)
    setUnterwegs((andere) => andere + 1)
    try {
      await dieses
    } catch (fehler) {
      melden((fehler as Error).message)
      aendern((alle) => gescheitert(alle, dieser))
    } finally {
      setUnterwegs((andere) => andere - 1)
    }
  }

  async function abschicken({ antwortAuf, bearbeitet, versand }: Entwurf, text: string) {
    if (bearbeitet) {
      const neu = await api<{ text: string }>(pfad`/me/nachrichten/${bearbeitet.id}`, 'PATCH', { text })
      await nachrichtAendern(bearbeitet.id, (nachricht) => mitWorten(nachricht, neu.text))
    } else {
      await api(pfad`/me/chats/${id}`, 'POST', { text, antwort_auf: antwortAuf?.id, versand })
      laden()
    }
  }

  return {
    entwurf: imFeld(entwuerfe),
    senden,
    /** Something sent has not arrived yet. */
    unterwegs: unterwegs > 0,
    textSetzen(text: string) {
      aendern((alle) => geaendert(alle, { text }))
      if (text) tippenMelden()
    },
    /** Rises with each answer or edit that begins: time for the composer to take the focus anew. */
    begonnen,
    antworten(nachricht: Nachricht) {
      aendern((alle) => antwort(alle, nachricht))
      setBegonnen(begonnen + 1)
    },
    bearbeiten(nachricht: Nachricht) {
      aendern((alle) => bearbeitung(alle, nachricht))
      setBegonnen(begonnen + 1)
    },
    /** Ends an edit with its words, or drops the quote alone. */
    loslassen: () =>
      aendern((alle) =>
        imFeld(alle).bearbeitet ? abgeschickt(alle) : geaendert(alle, { antwortAuf: undefined }),
      ),
  }
}

/** No other message of this member's has it. */
const neuerName = () => `${Date.now()}-${Math.random().toString(36).slice(2)}`

function useTippenMelden(id: string) {
  const { an } = useFunktionen()
  const zuletzt = useRef(0)
  return () => {
    if (!an('gratis_chat') || istAnfrage(id) || Date.now() - zuletzt.current <= TIPPT_MS) return
    zuletzt.current = Date.now()
    api(pfad`/me/chats/${id}/tippt`, 'POST').catch(() => undefined)
  }
}
