import type { Kurzvideo, Kurzvideogrund, KurzvideoKommentar } from '../../../src/discover/videos/typen'
import { hatProfil } from '../../../src/shell/konto/hatProfil'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { blockiert } from '../../chats/chat'
import { nameVon } from '../../chats/wer'
import { filmAnteil } from '../../media/chatmedien/filme'
import { videoUnlesbar } from '../../media/chatmedien/video'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'
import { zeigtSich } from '../zeigbar'
import { type Eines, offeneRaeume, status } from './sichtbar'

/** A video as this member gets it. */
export function kurzvideoFuer(
  zustand: Zustand,
  ich: string,
  id: string,
  video: Eines,
  gruende: Kurzvideogrund[],
): Kurzvideo {
  const { von, at, text, raum, herzen, oeffentlich } = video
  const autor = zustand.mitglieder[von]
  return {
    id,
    user_id: von,
    name: nameVon(zustand, von),
    ...(text && { text }),
    vorschau: `/kurzvideos/${id}/vorschau`,
    medien: `/kurzvideos/${id}/medien`,
    link: `/kurzvideos/${id}/link`,
    // Whoever has left a topic is not to be found by it any more.
    ...(raum && offeneRaeume(zustand, von).includes(raum) && { raum }),
    gruende,
    herzen: Object.keys(herzen).length,
    mein_herz: ich in herzen,
    kommentare: kommentareFuer(zustand, ich, id, video).length,
    eigen: von === ich,
    status: status(video),
    oeffentlich: oeffentlich && autor !== undefined && hatProfil(autor.konto),
    ...(von === ich && video.stand === 'rejected' && { reason: grundVon(video) }),
    created_at: serverZeit(at),
    ...(von === ich && video.film && { anteil: filmAnteil(video.film) }),
  }
}

/** What others have said to it, the oldest first; a block keeps it from both. */
export const kommentareFuer = (
  zustand: Zustand,
  ich: string,
  video: string,
  { von, kommentare }: Eines,
): KurzvideoKommentar[] =>
  kommentare
    .filter((einer) => !blockiert(zustand, ich, einer.von))
    .map((einer) => ({
      id: `${video}.${einer.id}`,
      name:
        einer.von === ich || zeigtSich(zustand, einer.von, ich)
          ? nameVon(zustand, einer.von)
          : t('kv.k_anonym', 'Jemand'),
      text: einer.text,
      loeschbar: [von, einer.von].includes(ich),
    }))

/** Why nobody gets to see it. */
export const grundVon = ({ unlesbar }: Eines): string =>
  unlesbar ? videoUnlesbar() : t('abw.video_regeln', 'Das Video verstösst gegen unsere Regeln.')
