import { AlbumRaster } from '@/media/album/AlbumRaster'
import { useHier } from '../hier'
import type { BildProps } from './Ansicht'

export function AlbumBild({ nachricht, zeit, onHalten }: BildProps) {
  const { album = [] } = nachricht
  const { melden, auffrischen, hinScrollen } = useHier()
  const mitBild = album.filter(({ medium }) => medium)

  /** Only what was sent as an album is one. The others stand apart while one is selected: the talk goes to it. */
  function halten(stelle: number) {
    const eine = nachricht.medium?.album ? undefined : mitBild[stelle]
    onHalten?.(eine ?? nachricht)
    if (eine) hinScrollen(eine.id)
  }

  return (
    <AlbumRaster
      medien={mitBild.flatMap(({ medium }) => medium ?? [])}
      namen={mitBild.map(({ id, versand }) => versand ?? String(id))}
      zeit={zeit}
      onLongPress={halten}
      onNeu={() => auffrischen()}
      onFehler={melden}
    />
  )
}
