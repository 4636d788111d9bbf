import { useRef, useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { kennt } from '@/shell/daten/senden/kenntnis'
import { neuerName } from '@/shell/daten/senden/neuerName'
import { voruebergehend } from '@/shell/daten/voruebergehend'
import type { NachrichtId } from '../typen'
import { eingangLesen, POSTEINGANG } from '../zeile/eingang'
import type { Posteingangssatz } from '../zeile/typen'
import type { Verteilt } from './typen'
import type { Ziel } from './useVersand'
import { zielSchluessel } from './zielSchluessel'

/**
 * Passes a message on to those whom no earlier try has reached. Where only the reply to one was lost, the back end may
 * know it by its name; with any other the inbox tells.
 */
export function useWeitergabe() {
  const [versand] = useState(neuerName)
  const [geliefert] = useState(() => new Set<string>())
  /** How the chats ended before the try whose reply was lost. */
  const fraglich = useRef<{ id: NachrichtId; an: readonly Ziel[]; vorher: Enden }>(undefined)

  return async (id: NachrichtId, an: readonly Ziel[]): Promise<Verteilt> => {
    const dort = (ziel: Ziel) => `${id} ${zielSchluessel(ziel)}`
    const enden = kennt('X-Velun-Vorgang') ? undefined : await eigeneEnden()
    if (fraglich.current?.id === id) {
      for (const ziel of fraglich.current.an) {
        const ende = enden?.get(zielSchluessel(ziel))
        if (ende && ende !== fraglich.current.vorher.get(zielSchluessel(ziel))) geliefert.add(dort(ziel))
      }
    }
    const offene = an.filter((ziel) => !geliefert.has(dort(ziel)))
    const schon = an.length - offene.length
    if (!offene.length) return { ok: schon }
    const weg = pfad`/me/nachrichten/${id}/weiterleiten`
    try {
      const eines = await api<Verteilt>(weg, 'POST', { ziele: offene, versand })
      const gescheitert = new Set(eines.ergebnisse?.filter(({ ok }) => ok === false).map(dort))
      for (const ziel of offene.map(dort)) if (!gescheitert.has(ziel)) geliefert.add(ziel)
      fraglich.current = undefined
      return { ...eines, ok: schon + (eines.ok ?? 0) }
    } catch (grund) {
      fraglich.current = enden && voruebergehend(grund) ? { id, an: offene, vorher: enden } : undefined
      throw grund
    }
  }
}

type Enden = ReadonlyMap<string, string>

/** The last message of each chat, by its key as a target, where it is the member's own. */
async function eigeneEnden(): Promise<Enden> {
  const { chats } = eingangLesen(await api<Posteingangssatz | null>(POSTEINGANG))
  return new Map(
    chats.flatMap(({ kunden_id, chat_id = '', letzte }) => {
      const ziel = kunden_id
        ? ({ art: 'gruppe', id: kunden_id } as const)
        : ({ art: 'direkt', id: chat_id } as const)
      return letzte?.von_mir ? [[zielSchluessel(ziel), `${letzte.at} ${letzte.text ?? ''}`]] : []
    }),
  )
}
