import { AlbumRaster } from '@/media/album/AlbumRaster'
import { useHier } from '../hier'
import type { BildProps } from './Ansicht'

export function AlbumBild({ nachricht: { album = [] }, zeit, onLongPress }: BildProps) {
  const { melden, angekommen } = useHier()
  return (
    <AlbumRaster
      medien={album.flatMap(({ medium }) => medium ?? [])}
      zeit={zeit}
      onLongPress={onLongPress}
      onNeu={() => angekommen()}
      onFehler={melden}
    />
  )
}
