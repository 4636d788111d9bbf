import { useNavigation } from 'expo-router'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { eigenesBild } from '@/platform/liste/eigenesBild'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { schloss, useSchloss } from '../schloss/schloss'
import type { Nachricht, NachrichtId } from '../typen'
import { type Geladen, gezeigt, mitAltem, mitFrueherem, mitJeder, mitSpaeterem } from './geladen'
import type { Neues, Seite } from './typen'

/** So many messages come at once: some screens full. */
const SEITE = 60

/** Whoever goes back often goes far, and each page that comes is work in the midst of it. */
const WEITERE = 150

const NOCHMAL_MS = 3000

/** What changed in old messages some back ends tell only with the whole chat: the longer it is, the rarer it comes. */
const ganzWieder = ({ nachrichten }: Geladen) => Math.min(300_000, Math.max(20_000, nachrichten.length * 100))

interface Art<A, G> {
  /** Milliseconds from one poll to the next; a function tells it of the record, or undefined to stop. */
  takt: number | ((daten: G | undefined) => number | undefined)
  /** A reply as the talk keeps it, which may tell what a reply with news or a page alone leaves out. */
  lesen: (antwort: A, bisher?: G) => G
  /** The talk after a load that brought only what is new; undefined where that tells too little. */
  mischen: (bisher: G, neues: G) => G | undefined
}

/** The messages of a talk that are there, and how more of them come. */
export interface Seiten extends Seite {
  /** Those at the talk's end, also while an earlier part is shown. */
  ende: readonly Nachricht[]
  /** Loads the page before or after those shown. */
  weiter: (wohin: 'vor' | 'hinter') => Promise<void>
  /** Sees to it that this message is among those shown; answers whether there is one. */
  holen: (id: NachrichtId) => Promise<boolean>
  /** Shows the talk's end again. */
  neueste: () => Promise<void>
}

/**
 * Any chat, by its path: its last page at once, earlier ones as the member goes back, then what is new. A back end
 * that knows no pages answers with the whole chat, and is asked for nothing more.
 */
export function useSeiten<A extends Neues<unknown>, G extends Geladen>(
  weg: string,
  { takt, lesen, mischen }: Art<A, G>,
) {
  // A record from an earlier visit shows at once, but only a load since then tells who may write.
  const [geoeffnet] = useState(Date.now)
  const alt = useRef(0)

  const navigation = useNavigation()
  const { daten, fehler, status, neuLaden, ersetzen, jetzt } = useDaten<G & { ganzAm: number }>(weg, {
    alle: takt,
    angleichen: mitAltem,
    laden: async (bisher) => {
      // Below another screen the talk goes on unread.
      const wie: Frage = navigation.isFocused() ? {} : { ungesehen: 1 }
      const da = bisher && bisher.ganzAm >= geoeffnet ? bisher : undefined
      const { ganzAm } = da ?? { ganzAm: Date.now() }
      const neu = da && !(da.stand === 0 && Date.now() > alt.current) && nachNeuem(da)
      const gemischt = neu && mischen(da, lesen(await fragen<A>(weg, { ...wie, ...neu }), da))
      if (gemischt) return { ...gemischt, ganzAm }
      const ganz = lesen(await fragen<A>(weg, { ...wie, seite: SEITE }))
      alt.current = Date.now() + ganzWieder(ganz)
      // A chat that always comes whole is not drawn again for the new time that it names.
      return { ...ganz, stand: nachNeuem(ganz) && ganz.stand, ganzAm }
    },
  })
  const aktuell = daten !== undefined && daten.ganzAm >= geoeffnet

  const offen = useSchloss() !== 0
  const verschlossen = status === VERSCHLOSSEN || (daten?.gesperrt === true && !offen)

  const unterwegs = useRef('')
  useEffect(
    () => () => {
      unterwegs.current = 'weg'
    },
    [],
  )

  const weiter = useCallback(
    async (wohin: 'vor' | 'hinter'): Promise<void> => {
      const { nachrichten, frueher, spaeter } = gezeigt(jetzt() ?? LEER)
      const rand = am(wohin, nachrichten)
      const diese = `${weg} ${wohin} ${rand}`
      if (!rand || !(wohin === 'vor' ? frueher : spaeter) || unterwegs.current === diese) return
      unterwegs.current = diese
      const seite = await fragen<A>(weg, { seite: WEITERE, [wohin]: rand }).catch(() => undefined)
      if (!seite) {
        // The member still waits there, unless they have gone elsewhere.
        await new Promise((nochmal) => setTimeout(nochmal, NOCHMAL_MS))
        if (unterwegs.current !== diese) return
        unterwegs.current = ''
        return weiter(wohin)
      }
      // Rows drawn just now are painted in the frame before.
      eigenesBild(() => undefined)
      await new Promise<void>(eigenesBild)
      await ersetzen((bisher) => {
        if (!bisher || am(wohin, gezeigt(bisher).nachrichten) !== rand) return bisher
        return (wohin === 'vor' ? mitFrueherem : mitSpaeterem)(bisher, lesen(seite, bisher))
      })
      if (unterwegs.current === diese) unterwegs.current = ''
    },
    [weg, lesen, jetzt, ersetzen],
  )

  const neueste = useCallback(
    () => ersetzen((bisher) => bisher && { ...bisher, stelle: undefined }),
    [ersetzen],
  )

  const holen = useCallback(
    async (id: NachrichtId): Promise<boolean> => {
      const ist = (eine: Nachricht) => eine.id === id
      const bisher = jetzt() ?? LEER
      if (gezeigt(bisher).nachrichten.some(ist)) return true
      if (bisher.nachrichten.some(ist)) {
        await neueste()
        return true
      }
      if (!bisher.frueher) return false
      const seite = lesen(await fragen<A>(weg, { seite: SEITE, um: id }), jetzt())
      if (!seite.nachrichten.some(ist)) return false
      const { frueher } = seite
      await ersetzen(
        (jetzt) => jetzt && mitSpaeterem({ ...jetzt, stelle: { nachrichten: [], frueher } }, seite),
      )
      return true
    },
    [weg, lesen, jetzt, ersetzen, neueste],
  )

  /** Loads what has changed in messages that were there. */
  const auffrischen = useCallback(() => {
    alt.current = 0
    return neuLaden()
  }, [neuLaden])

  const nachrichtAendern = useCallback(
    (welche: NachrichtId, neu: (nachricht: Nachricht) => Nachricht | undefined) =>
      ersetzen((bisher) => bisher && mitJeder(bisher, (eine) => (eine.id === welche ? neu(eine) : eine))),
    [ersetzen],
  )

  const seiten = useMemo<Seiten | undefined>(
    () =>
      daten && {
        // Whoever opens the chat anew begins at its end.
        ...gezeigt(aktuell ? daten : { ...daten, stelle: undefined }),
        ende: daten.nachrichten,
        weiter,
        holen,
        neueste,
      },
    [daten, aktuell, weiter, holen, neueste],
  )

  return {
    daten,
    seiten,
    aktuell,
    verschlossen,
    fehler,
    status,
    laden: neuLaden,
    auffrischen,
    ersetzen,
    nachrichtAendern,
  }
}

/** The back end's answer while it keeps a locked chat to itself. */
const VERSCHLOSSEN = 423

/** What a load asks for, beside the path of its chat. */
type Frage = Record<string, string | number>

function fragen<A>(weg: string, frage: Frage): Promise<A> {
  const mitSchloss = schloss.seit() ? { ...frage, offen: 1 } : frage
  const werte = Object.entries(mitSchloss).map(([name, wert]) => pfad`${name}=${wert}`)
  const ganz = `${weg}?${werte.join('&')}`
  return api<A>(ganz)
}

const LEER: Geladen = { nachrichten: [] }

const am = (wohin: 'vor' | 'hinter', nachrichten: readonly Nachricht[]): NachrichtId | undefined =>
  nachrichten.at(wohin === 'vor' ? 0 : -1)?.id

/** Without numbers for its messages or a time to go on from, the chat comes whole each time. */
function nachNeuem({ nachrichten, stand }: Geladen): Frage | undefined {
  const nach = nachrichten.at(-1)?.id
  return typeof nach === 'number' && stand !== undefined ? { nach, stand } : undefined
}
