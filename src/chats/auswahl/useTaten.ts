import { useCallback, useMemo, useState } from 'react'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import type { ZeilenTaten } from '../gespraech/NachrichtZeile'
import { istAnfrage } from '../istAnfrage'
import type { Nachricht } from '../typen'
import type { useVerlauf } from '../useVerlauf'
import type { useVerfassen } from '../verfassen/useVerfassen'
import { loeschenFragen } from './loeschenFragen'
import type { Tat } from './moeglich'
import type { Blatt } from './NachrichtBlatt'
import { nachrichtTaten } from './nachrichtTaten'
import { useAuswahl } from './useAuswahl'
import { useFixierte } from './useFixierte'

interface Optionen {
  name: string
  stand: ReturnType<typeof useVerlauf>
  verfassen: ReturnType<typeof useVerfassen>
  melden: (fehler: string) => void
}

/** What a member does with the messages of a chat: by a press on one, or with several selected. */
export function useTaten({ name, stand, verfassen, melden }: Optionen) {
  const { verlauf, verlaufAendern, nachrichtAendern } = stand
  const taten = useMemo(
    () => nachrichtTaten({ name, verlaufAendern, nachrichtAendern, melden }),
    [name, verlaufAendern, nachrichtAendern, melden],
  )
  const { ids, gewaehlt, auswaehlen, auswahlZu } = useAuswahl(verlauf?.nachrichten)
  const fixierte = useFixierte(verlauf?.fixiert, taten)
  const [blatt, setBlatt] = useState<Blatt>()
  const blattZu = useCallback(() => setBlatt(undefined), [])
  const mehrere = useFunktionen().an('gratis_chat')

  /** Each keeps its identity: a new one would draw every row again. */
  const zeile: ZeilenTaten = useMemo(
    () => ({
      druecken(nachricht) {
        if (mehrere) auswaehlen(nachricht)
        else if (!istAnfrage(nachricht.id) && !nachricht.geloescht) setBlatt({ art: 'reaktion', nachricht })
      },
      reagieren(nachricht, emoji) {
        auswahlZu()
        taten.reagieren(nachricht, emoji)
      },
      alleEmojis(nachricht) {
        auswahlZu()
        setBlatt({ art: 'emojis', nachricht })
      },
      uebersetzen: taten.uebersetzen,
    }),
    [mehrere, auswaehlen, auswahlZu, taten],
  )

  async function infoOeffnen(nachricht: Nachricht) {
    const info = await taten.info(nachricht)
    if (info) setBlatt({ art: 'info', nachricht, info })
  }

  async function loeschenAuswahl() {
    const fuer = await loeschenFragen(gewaehlt)
    if (!fuer) return
    auswahlZu()
    for (const nachricht of gewaehlt) taten.loeschen(nachricht, fuer)
  }

  function tun(tat: Tat) {
    const [erste] = gewaehlt
    if (!erste) return
    if (tat === 'loeschen') return loeschenAuswahl()
    auswahlZu()
    const los: Record<typeof tat, () => unknown> = {
      antworten: () => verfassen.antworten(erste),
      markieren: () => taten.markieren(gewaehlt),
      info: () => infoOeffnen(erste),
      kopieren: () => taten.kopieren(gewaehlt),
      fixieren: () => fixierte.fixieren(erste, !fixierte.istFixiert(erste)),
      uebersetzen: () => taten.uebersetzen(erste),
      bearbeiten: () => verfassen.bearbeiten(erste),
    }
    los[tat]()
  }

  return { ids, gewaehlt, auswahlZu, fixierte, blatt, blattZu, zeile, tun }
}
