import { type ComponentType, useState } from 'react'
import type { Satz } from '@/shell/ausgang/auftrag'
import { gleiche } from '@/shell/ausgang/gleiche'
import { api } from '@/shell/daten/api'
import { useEinmal } from '@/shell/daten/useEinmal'
import { useKonto } from '@/shell/konto/KontoProvider'
import type { Nachricht } from '../typen'
import type { BeilageSenden, SeiteProps } from './seiten/seite'

interface Props extends Omit<SeiteProps, 'senden'> {
  seite: ComponentType<SeiteProps>
  /** What the member had before their eyes as the page opened: nothing of it has come from here. */
  nachrichten?: readonly Nachricht[]
  onGesendet: (antwort: unknown) => void
}

/** A page of the sheet. Until it closes the same once more is the same: it may have arrived, with its reply lost. */
export function Beilagenseite({ seite: Seite, chat, nachrichten = [], onGesendet, onZu }: Props) {
  const { token } = useKonto()
  const einmal = useEinmal()
  const [gesehen] = useState(() => new Set<Satz['id']>(nachrichten.map(({ id }) => id)))

  const senden: BeilageSenden = async (beilage) => {
    const weg = `${chat}/beilage`
    // Wherever the member has gone meanwhile.
    const { lat, lng, genauigkeit_m, ...was } = beilage
    const ort = { weg: chat, liste: 'nachrichten', wie: { von_mir: true, beilage: merkmal(beilage) } }
    const antwort = await einmal<object>(
      JSON.stringify(was),
      (versand) => api(weg, 'POST', { ...beilage, versand }),
      async () => (await gleiche(ort, token)).find(({ id }) => !gesehen.has(id)) && {},
    )
    onGesendet(antwort)
  }
  return <Seite chat={chat} senden={senden} onZu={onZu} />
}

/** What the chat shows again of it. */
function merkmal({ art, name, frage, user_id, erlebnis_id: id }: Parameters<BeilageSenden>[0]): object {
  return Object.fromEntries(Object.entries({ art, name, frage, user_id, id }).filter(([, wert]) => wert))
}
