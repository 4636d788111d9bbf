import { AlbumRaster } from '@/media/album/AlbumRaster'
import { bildBreite } from '@/media/medium/bildMasse'
import { t } from '@/shell/texte'
import { useHier } from '../hier'
import type { BildProps, Inhalt } from './Inhalt'

/** What was sent together. */
export const album: Inhalt = {
  in: ({ album }) => album !== undefined,
  worte: () => t('cm.album', 'Album'),
  Bild: AlbumBild,
  breite: (_, fenster) => bildBreite(fenster),
}

function AlbumBild({ nachricht: { album = [] }, zeit, onLongPress }: BildProps) {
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
