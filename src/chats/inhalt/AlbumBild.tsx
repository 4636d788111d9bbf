import { AlbumRaster } from '@/media/album/AlbumRaster'
import { useHier } from '../hier'
import type { BildProps } from './Ansicht'

export function AlbumBild({ nachricht, zeit, onHalten }: BildProps) {
  const { album = [] } = nachricht
  const { melden, auffrischen } = useHier()
  const mitBild = album.filter(({ medium }) => medium)
  return (
    <AlbumRaster
      medien={mitBild.flatMap(({ medium }) => medium ?? [])}
      namen={mitBild.map(({ id, versand }) => versand ?? String(id))}
      zeit={zeit}
      // Only what was sent as an album is one.
      onLongPress={(stelle) =>
        onHalten?.(nachricht.medium?.album ? nachricht : (mitBild[stelle] ?? nachricht))
      }
      onNeu={() => auffrischen()}
      onFehler={melden}
    />
  )
}
