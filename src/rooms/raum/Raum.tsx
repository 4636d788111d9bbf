import { raumName } from '@/chats/zeile/herkunft'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { raumnummer } from '@/shell/eigenerRaum'
import { useParameter } from '@/shell/useParameter'
import { THEMEN } from '@/texts/kennungen/themen'
import type { Kundenraum } from '../typen'
import { RaumChat } from './RaumChat'

/** A room: of a topic by its key, or of a member's own by "k_" and its number. */
export function Raum() {
  const { id } = useParameter<{ id: string }>()
  const nummer = raumnummer(id)
  const { daten } = useDaten<Kundenraum>(nummer === undefined ? null : pfad`/me/kunden-raeume/${nummer}`)
  // An address may hold any words.
  const thema = THEMEN.find((eines) => eines === id)
  return (
    <RaumChat
      key={id}
      raum={id}
      titel={nummer === undefined ? raumName({ raum: thema }) : (daten?.name ?? '')}
    />
  )
}
