import { memo } from 'react'
import { EmojiTafel } from '@/media/emoji/EmojiTafel'
import { ReaktionWahl } from '@/media/reaktion/ReaktionWahl'
import { meineReaktion } from '@/media/reaktion/reaktion'
import type { NachrichtInfo as Info, Nachricht } from '../typen'
import { WeiterleitenBlatt } from '../weiterleiten/WeiterleitenBlatt'
import { NachrichtInfo } from './NachrichtInfo'

/**
 * What lies over the talk for one message: the reactions at hand, all emojis, its way to the other side, or where to
 * pass it on, with those selected beside it.
 */
export type Blatt = { nachricht: Nachricht } & (
  | { art: 'reaktion' | 'emojis' }
  | { art: 'info'; info: Info }
  | { art: 'weiterleiten'; nachrichten: readonly Nachricht[] }
)

interface Props {
  blatt?: Blatt
  onReagieren?: (nachricht: Nachricht, emoji: string) => void
  onZu: () => void
}

export const NachrichtBlatt = memo(function NachrichtBlatt({ blatt, onReagieren, onZu }: Props) {
  const waehlen = (emoji: string) => {
    onZu()
    if (blatt) onReagieren?.(blatt.nachricht, emoji)
  }
  return (
    <>
      <ReaktionWahl
        aktuell={blatt?.art === 'reaktion' ? meineReaktion(blatt.nachricht.reaktionen_n) : null}
        onWahl={waehlen}
        onZu={onZu}
      />
      <EmojiTafel sichtbar={blatt?.art === 'emojis'} onWahl={waehlen} onZu={onZu} />
      {blatt?.art === 'weiterleiten' ? (
        <WeiterleitenBlatt nachrichten={blatt.nachrichten} onZu={onZu} />
      ) : null}
      <NachrichtInfo von={blatt?.art === 'info' ? blatt : undefined} onZu={onZu} />
    </>
  )
})
