import { bildBreite } from '@/media/medium/bildMasse'
import { DokumentKarte } from '../beilage/karten/DokumentKarte'
import { ErlebnisKarte } from '../beilage/karten/ErlebnisKarte'
import { KontaktKarte } from '../beilage/karten/KontaktKarte'
import { LiveKarte } from '../beilage/karten/LiveKarte'
import { OrtKarte } from '../beilage/karten/OrtKarte'
import { TimerZeile } from '../beilage/karten/TimerZeile'
import { UmfrageKarte } from '../beilage/karten/UmfrageKarte'
import { AlbumBild } from './AlbumBild'
import { AnrufZeile } from './AnrufZeile'
import type { Ansicht } from './Ansicht'
import { album } from './album'
import { anruf } from './anruf'
import { dokument, erlebnis, kontakt, live, ort, timer, umfrage } from './beilagen'
import { EmpfehlungKarte } from './EmpfehlungKarte'
import { empfehlung } from './empfehlung'
import { foto } from './foto'
import type { Inhalt, Traeger } from './Inhalt'
import { inhaltVon } from './inhalte'
import { MediumBild, mediumBreite } from './MediumBild'
import { SpracheBild } from './SpracheBild'
import { StickerBild } from './StickerBild'
import { sprache } from './sprache'
import { sticker } from './sticker'
import { video } from './video'

/** Apart from the words: the inbox says what came last without loading players and pictures. */
const ANSICHTEN = new Map<Inhalt | undefined, Ansicht>([
  [album, { Bild: AlbumBild, breite: (_, fenster) => bildBreite(fenster) }],
  [foto, { Bild: MediumBild, breite: mediumBreite }],
  [video, { Bild: MediumBild, breite: mediumBreite }],
  [sprache, { Bild: SpracheBild }],
  [sticker, { Bild: StickerBild, ohneGrund: true }],
  [ort, { Bild: OrtKarte }],
  [live, { Bild: LiveKarte }],
  [erlebnis, { Bild: ErlebnisKarte }],
  [umfrage, { Bild: UmfrageKarte }],
  [kontakt, { Bild: KontaktKarte }],
  [timer, { Bild: TimerZeile, allein: true }],
  [dokument, { Bild: DokumentKarte }],
  [empfehlung, { Bild: EmpfehlungKarte }],
  [
    anruf,
    { Bild: ({ nachricht: { anruf } }) => (anruf ? <AnrufZeile anruf={anruf} /> : null), allein: true },
  ],
])

export const ansichtVon = (traeger: Traeger): Ansicht | undefined => ANSICHTEN.get(inhaltVon(traeger))
