import { memo } from 'react'
import { EmojiTafel } from '@/media/emoji/EmojiTafel'
import { ReaktionWahl } from '@/media/reaktion/ReaktionWahl'
import { meineReaktion } from '@/media/reaktion/reaktion'
import type { NachrichtInfo as Info, Nachricht } from '../typen'
import { NachrichtInfo } from './NachrichtInfo'

/** What lies over the talk for one message: the reactions at hand, all emojis, or its way to the other side. */
export type Blatt = { nachricht: Nachricht } & ({ art: 'reaktion' | 'emojis' } | { art: 'info'; info: Info })

interface Props {
  blatt?: Blatt
  onReagieren: (nachricht: Nachricht, emoji: string) => void
  onZu: () => void
}

export const NachrichtBlatt = memo(function NachrichtBlatt({ blatt, onReagieren, onZu }: Props) {
  const waehlen = (emoji: string) => {
    onZu()
    if (blatt) onReagieren(blatt.nachricht, emoji)
  }
  return (
    <>
      <ReaktionWahl
        aktuell={blatt?.art === 'reaktion' ? meineReaktion(blatt.nachricht.reaktionen_n) : null}
        onWahl={waehlen}
        onZu={onZu}
      />
      <EmojiTafel sichtbar={blatt?.art === 'emojis'} onWahl={waehlen} onZu={onZu} />
      <NachrichtInfo von={blatt?.art === 'info' ? blatt : undefined} onZu={onZu} />
    </>
  )
})
