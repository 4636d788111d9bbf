import { useRef, useState } from 'react'
import { mediumAuftrag, type Sendung } from '@/media/senden/sendung'
import type { GewaehlteDatei } from '@/platform/datei/dateiWaehlen'
import type { Verwahrt } from '@/platform/speicher/verwahrung'
import type { Gesagtes } from '@/platform/ton/aufnehmen'
import type { Ruf } from '@/shell/ausgang/auftrag'
import { ausgang } from '@/shell/ausgang/ausgang'
import { neuerName } from '@/shell/daten/senden/neuerName'
import type { Beilage } from '../beilage/typen'
import type { Chatart } from '../chatart'
import type { Nachricht } from '../typen'
import { fundort } from '../unterwegs/fundort'
import { type Vorschau, vorschau } from '../unterwegs/vorschau'
import { DOPPELT_MS } from './doppelt'
import { abgeschickt, antwort, bearbeitung, type Entwuerfe, erwaehnte, geaendert, imFeld } from './entwurf'
import { useEntwuerfe } from './useEntwuerfe'

/** So often at most the other side hears that the member is typing. */
const TIPPT_MS = 4000

interface Optionen {
  /** Of the chat: its drafts belong to it. */
  id: string
  art: Chatart
  entwurf?: string
  /** What is there of the talk's end. */
  nachrichten?: readonly Nachricht[]
}

/** What the member writes in a chat. */
export interface Verfassen {
  /** The drafts as they stand; `useEntwurf` draws them. */
  entwuerfe: () => Entwuerfe
  /** Hands it to the outbox; answers whether there was anything. */
  senden: () => boolean
  /** Sends what a message can carry beside its text; undefined where the chat takes text alone. */
  beilegen?: (felder: object, beilage: Beilage) => void
  /** Sends photos and videos, one after the other; resolves when the device keeps them all. */
  medienSenden?: (sendungen: readonly Sendung[]) => Promise<unknown>
  dokumentSenden?: (datei: GewaehlteDatei) => void
  /** Sends what was said, as the answer to the message that the composer quotes. */
  sprechen?: (gesagtes: Required<Gesagtes>) => void
  textSetzen: (text: string) => void
  /** Sets the text in which the member has just picked this name. */
  erwaehnen: (text: string, name: string, nr: number) => void
  /** Rises with each answer or edit that begins: time for the composer to take the focus anew. */
  begonnen: number
  antworten: (nachricht: Nachricht) => void
  bearbeiten: (nachricht: Nachricht) => void
  /** Ends an edit with its words, or drops the quote alone. */
  loslassen: () => void
}

export function useVerfassen({ id, art, entwurf = '', nachrichten }: Optionen): Verfassen {
  const { jetzt, setzen, aendern } = useEntwuerfe(id, entwurf)
  const vorgerueckt = useRef(0)
  const getippt = useRef(0)
  const [begonnen, setBegonnen] = useState(0)
  const beilagenWeg = art.mediumPfad?.replace(/medium$/, 'beilage')

  /** Hands a new message to the outbox; `mit` is kept or removed with it. */
  const abschicken = (versand: string, ruf: Ruf, bild: Vorschau, mit?: Record<string, Verwahrt>) =>
    ausgang.dazu({ id: versand, reihe: id, ruf, bild, fundort: fundort(art.weg, bild, nachrichten) }, mit)

  function senden(): boolean {
    // A second tap can come before the emptied field is drawn.
    const entwurf = imFeld(jetzt())
    const { text: getippter, antwortAuf, bearbeitet } = entwurf
    const text = getippter.trim()
    // A draft that has just come forward stays.
    if (!text || Date.now() - vorgerueckt.current < DOPPELT_MS) return false
    const versand = neuerName()
    if (bearbeitet && art.bearbeiten) {
      const ruf = art.bearbeiten(bearbeitet, text)
      ausgang.dazu({ id: versand, reihe: id, ruf, bild: { id: bearbeitet.id, text } }, setzen(abgeschickt))
    } else {
      const ruf = art.senden({ text, antwort_auf: antwortAuf?.id, erwaehnt: erwaehnte(entwurf), versand })
      abschicken(versand, ruf, vorschau({ text, antwortAuf }), setzen(abgeschickt))
    }
    if (jetzt().length) vorgerueckt.current = Date.now()
    return true
  }

  function beilegen(weg: string, felder: object, beilage: Beilage) {
    const versand = neuerName()
    abschicken(versand, { weg, felder: { ...felder, versand } }, vorschau({ beilage }))
  }

  /** First all are made ready: what can't be read must not leave half an album behind. */
  async function medienSenden(weg: string, sendungen: readonly Sendung[]) {
    const auftraege = await Promise.all(sendungen.map(mediumAuftrag))
    await Promise.all(
      auftraege.map(({ datei, felder, bild }) => {
        const versand = neuerName()
        const ruf = { weg, datei, felder: { ...felder, versand } }
        return abschicken(versand, ruf, vorschau(bild))
      }),
    )
  }

  function dokumentSenden(weg: string, { groesse, ...datei }: GewaehlteDatei) {
    const versand = neuerName()
    const { name } = datei
    const beilage = { art: 'dokument', id: '', name, endung: name.split('.').at(-1), groesse } as const
    abschicken(versand, { weg, datei, felder: { name, versand } }, vorschau({ beilage }))
  }

  function sprechen(weg: string, { datei, sekunden }: Required<Gesagtes>) {
    const versand = neuerName()
    const { antwortAuf } = imFeld(jetzt())
    const medium = { id: '', url: datei.uri, art: 'sprache', dauer: sekunden } as const
    const dauer = String(Math.round(sekunden * 10) / 10)
    abschicken(
      versand,
      { weg, datei, felder: { dauer, antwort_auf: String(antwortAuf?.id ?? ''), versand } },
      vorschau({ medium, antwortAuf }),
      setzen((alle) => geaendert(alle, { antwortAuf: undefined })),
    )
  }

  function tippenMelden() {
    if (!art.tippt || Date.now() - getippt.current <= TIPPT_MS) return
    getippt.current = Date.now()
    art.tippt()
  }

  return {
    entwuerfe: jetzt,
    senden,
    beilegen:
      beilagenWeg === undefined ? undefined : (felder, beilage) => beilegen(beilagenWeg, felder, beilage),
    medienSenden: art.mediumPfad ? (alle) => medienSenden(art.mediumPfad ?? '', alle) : undefined,
    dokumentSenden: art.beilagen && ((datei) => dokumentSenden(`${art.beilagen?.chat}/dokument`, datei)),
    sprechen: art.sprachPfad ? (gesagtes) => sprechen(art.sprachPfad ?? '', gesagtes) : undefined,
    textSetzen(text) {
      aendern((alle) => geaendert(alle, { text }))
      if (text) tippenMelden()
    },
    erwaehnen: (text, name, nr) =>
      aendern((alle) => geaendert(alle, { text, gemeint: { ...imFeld(alle).gemeint, [name]: nr } })),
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
