import { useCallback, useMemo, useRef, useState } from 'react'
import { mediumSpeichern } from '@/media/medium/mediumSpeichern'
import type { Chatart, Griffe } from '../chatart'
import { mitAlben } from '../gespraech/alben'
import type { ZeilenTaten } from '../gespraech/NachrichtZeile'
import type { Fixiert, Nachricht } from '../typen'
import type { Verfassen } from '../verfassen/useVerfassen'
import { weiterbar } from '../weiterleiten/weiterbar'
import type { Tat } from './moeglich'
import type { Blatt } from './NachrichtBlatt'
import { nachrichtTaten } from './nachrichtTaten'
import { useAuswahl } from './useAuswahl'
import { useFixierte } from './useFixierte'

interface Optionen {
  art: Chatart
  nachrichten?: readonly Nachricht[]
  fixiert?: readonly Fixiert[]
  darfReagieren: boolean
  verfassen: Pick<Verfassen, 'antworten' | 'bearbeiten'>
  melden: (fehler: string) => void
  danken: (dank: string) => void
}

/** What a member does with the messages of a chat: by a press on one, or with several selected. */
export function useTaten(optionen: Optionen) {
  const { art, nachrichten, fixiert, darfReagieren, verfassen, melden, danken } = optionen
  const taten = useMemo(() => nachrichtTaten(art, melden), [art, melden])
  const { ids, gewaehlt, auswaehlen, auswahlZu } = useAuswahl(nachrichten)
  const fixierte = useFixierte(fixiert, taten)
  const [blatt, setBlatt] = useState<Blatt>()
  const blattZu = useCallback(() => setBlatt(undefined), [])

  async function infoOeffnen(nachricht: Nachricht) {
    const info = await taten.info(nachricht)
    if (info) setBlatt({ art: 'info', nachricht, info })
  }

  async function loeschen(diese: readonly Nachricht[]) {
    const fuer = await art.loeschen?.fragen(diese)
    if (!fuer) return
    auswahlZu()
    for (const nachricht of gemeinte(diese)) taten.loeschen(nachricht, fuer)
  }

  /** Of an album the first message is selected, and all of it is meant. */
  function gemeinte(diese: readonly Nachricht[]): Nachricht[] {
    const gezeigte = mitAlben(nachrichten ?? [])
    return diese.flatMap((eine) => gezeigte.find(({ id }) => id === eine.id)?.album ?? eine)
  }

  /** One after the other: browsers drop downloads that begin all at once. */
  async function alleSpeichern(diese: readonly Nachricht[]) {
    for (const { medium } of diese) if (medium?.speichern) await mediumSpeichern(medium, melden, danken)
  }

  function tun(tat: Tat, diese: readonly Nachricht[] = gewaehlt) {
    const [erste] = diese
    if (!erste) return
    if (tat === 'loeschen') return loeschen(diese)
    auswahlZu()
    const los: Record<typeof tat, () => unknown> = {
      antworten: () => verfassen.antworten(erste),
      markieren: () => taten.markieren(diese),
      weiterleiten: () =>
        setBlatt({ art: 'weiterleiten', nachricht: erste, nachrichten: gemeinte(diese).filter(weiterbar) }),
      info: () => infoOeffnen(erste),
      kopieren: () => taten.kopieren(diese),
      fixieren: () => fixierte.fixieren(erste, !fixierte.istFixiert(erste)),
      uebersetzen: () => taten.uebersetzen(erste),
      abschreiben: () => taten.abschreiben(erste),
      speichern: () => alleSpeichern(gemeinte(diese)),
      bearbeiten: () => verfassen.bearbeiten(erste),
      melden: async () => danken((await taten.melden(erste)) || ''),
    }
    los[tat]()
  }

  const jetzt = useRef(tun)
  jetzt.current = tun

  /** Each keeps its identity: a new one would draw every row again. */
  const zeile: ZeilenTaten = useMemo(() => {
    const griffe: Griffe = {
      auswaehlen,
      reaktionWaehlen: (nachricht) => darfReagieren && setBlatt({ art: 'reaktion', nachricht }),
      tun: (tat, nachricht) => jetzt.current(tat, [nachricht]),
    }
    const { antippen, halten, uebersetzen } = art
    return {
      auswaehlen,
      antippen: antippen && ((nachricht) => antippen(nachricht, griffe)),
      halten: (nachricht) => halten.tun(nachricht, griffe),
      haltenName: halten.name,
      reagieren: darfReagieren
        ? (nachricht, emoji) => {
            auswahlZu()
            taten.reagieren(nachricht, emoji)
          }
        : undefined,
      alleEmojis(nachricht) {
        auswahlZu()
        setBlatt({ art: 'emojis', nachricht })
      },
      uebersetzen: uebersetzen && taten.uebersetzen,
    }
  }, [art, darfReagieren, auswaehlen, auswahlZu, taten])

  return { ids, gewaehlt, auswahlZu, fixierte, blatt, blattZu, zeile, tun }
}
