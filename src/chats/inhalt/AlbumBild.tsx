import { AlbumRaster } from '@/media/album/AlbumRaster'
import { useHier } from '../hier'
import type { BildProps } from './Ansicht'

export function AlbumBild({ nachricht: { album = [] }, zeit, onLongPress }: BildProps) {
  const { melden, auffrischen } = useHier()
  const mitBild = album.filter(({ medium }) => medium)
  return (
    <AlbumRaster
      medien={mitBild.flatMap(({ medium }) => medium ?? [])}
      namen={mitBild.map(({ id, versand }) => versand ?? String(id))}
      zeit={zeit}
      onLongPress={onLongPress}
      onNeu={() => auffrischen()}
      onFehler={melden}
    />
  )
}
