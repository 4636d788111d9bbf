import { demoVideos } from '../../saat/stories/kurzvideos'
import type { Teil } from '../../Teil'
import { tabelle, wert } from '../../tabelle'
import { ablaufen } from './ablauf'
import { bytes } from './bytes'
import { eigene } from './eigene'
import { kurzvideos as routen } from './kurzvideos'
import { entwicklung } from './pruefung'
import type { GespeichertesVideo, Kommentar } from './typen'

const LEERER_KOMMENTAR: Kommentar = { id: '', von: '', at: 0, text: '' }

const tabellen = {
  videos: tabelle<GespeichertesVideo>(
    {
      ...{ von: '', at: 0, text: '', oeffentlich: false, dateien: {} },
      ...{ herzen: {}, ausgeblendet: {}, kommentare: [] },
    },
    {
      einzeln: { kommentare: LEERER_KOMMENTAR },
      wessen: { von: 'eigen', 'herzen.#': 'eigen', 'ausgeblendet.#': 'intern', 'kommentare.*.von': 'eigen' },
      dateien: ['dateien.*'],
    },
  ),
  /** Those that their author has deleted, and what the app named them: a late second try must not bring one back. */
  geloeschte: tabelle<{ von: string; versand: string; at: number }>(
    { von: '', versand: '', at: 0 },
    { wessen: { von: 'intern' } },
  ),
  /** When they were last looked through for what is over. */
  durchgesehen: wert(0, { wessen: {}, fluechtig: true }),
}

/** Short videos, by which members meet who is near. */
export const kurzvideos: Teil<typeof tabellen> = {
  tabellen,
  nach: 'ohne',
  // The first asks who calls wherever the others answer below "/kurzvideos".
  routen: [routen, eigene, bytes],
  demo: demoVideos,
  faellig: ablaufen,
  entwicklung,
}
