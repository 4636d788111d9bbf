import sharp from 'sharp'
import type { Storysticker } from '../../../src/media/kreativ/story/typen'
import type { Overlay } from '../../../src/media/overlay/typen'
import { neueId } from '../../kennung'
import type { Dateien } from '../../lager/lager'
import { fertigesBild } from './fertig'

interface Gezeigtes {
  art: string
  dateien: { ganz?: string; still?: string; fertig?: string }
}

/**
 * Paints the finished picture of what has none, as it is older than those or comes with the program. `holen` is asked
 * again once it is painted: by then it may be gone.
 */
export async function fertigNachholen(
  dateien: Dateien,
  holen: () => Gezeigtes | undefined,
  { overlay, karten }: { overlay?: Overlay; karten?: readonly Storysticker[] },
): Promise<void> {
  const eines = holen()
  if (!eines || eines.dateien.fertig) return
  const von = eines.art === 'foto' ? eines.dateien.ganz : eines.dateien.still
  const inhalt = von && dateien.lesen(von)
  const bild = inhalt && (await fertigesBild(sharp(inhalt), overlay, karten))
  const gemalt = bild && (await bild.jpeg({ quality: 85 }).toBuffer())
  const noch = holen()?.dateien
  if (!gemalt || !noch || noch.fertig || ![noch.ganz, noch.still].includes(von)) return
  const name = neueId()
  dateien.schreiben(name, gemalt)
  noch.fertig = name
}
