import { eintrag } from '../../../src/shell/eintrag'
import { TAG } from '../../bremsen'
import { entzogen } from '../../chats/wer'
import { geht, verstecktVor } from '../../friends/zeigen'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { verzeichnis } from '../../lager/verzeichnis'
import { raeumeVon } from '../../rooms/angekreuzt'
import { funktionAn } from '../../shell/funktionenAn'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { alleDabei, eventchatId } from '../eventchat'
import { geschuetzt, istPrivat, laeuft, offenFuer } from '../sichtbar'
import { istDabei } from '../teilnehmen'
import type { Eines } from '../typen'
import type { Foto } from './typen'

export type Eins = NurLesbar<Foto>

/** So long others can object before the room sees a photo. */
export const WIDERSPRUCH_STUNDEN = 48

export const jeErlebnis = verzeichnis<Foto>(({ erlebnis }) => erlebnis)

export const istVerborgen = ({ verborgen, einwaende = 0 }: Eins): boolean =>
  einwaende > 0 || Object.keys(verborgen).length > 0

/** Of what is protected, or planned by a few among themselves, the room learns nothing. */
export const kreisMoeglich = (eines: Eines): boolean => !geschuetzt(eines) && !istPrivat(eines)

const vorenthalten = (zustand: Zustand, { erlebnis, von }: Eins, vor: string): boolean =>
  entzogen(zustand, nurLesen(zustand.chats.chats)[eventchatId(erlebnis)] ?? {}, von, vor)

/** Only once all who were there have had the time to object, and could: whom a block keeps from it may be on it. */
function zeigtFremden(zustand: Zustand, ich: string, eines: Eines, foto: Eins): boolean {
  const { von, raumSeit, heikel } = foto
  return (
    kreisMoeglich(eines) &&
    !heikel &&
    raumSeit !== undefined &&
    jetzt() >= raumSeit + WIDERSPRUCH_STUNDEN * 3600_000 &&
    !geht(zustand, von) &&
    !verstecktVor(zustand, von, ich) &&
    alleDabei(zustand, eines).every((wer) => !vorenthalten(zustand, foto, wer))
  )
}

/**
 * How a member gets to see a photo. One that somebody on it has hidden is its owner's alone; whoever has hidden it can
 * still tell which it is.
 */
export function wieSichtbar(
  zustand: Zustand,
  ich: string,
  eines: Eines,
  foto: Eins,
): 'scharf' | 'unscharf' | undefined {
  const { von, stand, verborgen, heikel, at } = foto
  // Who has lost sight of it could neither look after their photos there nor delete them.
  if (![ich, von].every((wer) => offenFuer(zustand, wer, eines)) || !istDabei(eines, von)) return undefined
  if (von === ich) return 'scharf'
  const zuSpaet = at > (eintrag(eines.leute, ich)?.getrennt ?? Number.POSITIVE_INFINITY)
  if (stand !== 'approved' || zuSpaet || vorenthalten(zustand, foto, ich)) return undefined
  if (istVerborgen(foto)) return ich in verborgen ? 'unscharf' : undefined
  if (istDabei(eines, ich)) return heikel ? 'unscharf' : 'scharf'
  const imRaum = raeumeVon(zustand, ich).includes(eines.raum)
  return imRaum && zeigtFremden(zustand, ich, eines, foto) ? 'scharf' : undefined
}

/** A sensitive one opens with a tap, for those who were there. */
export const aufdeckbar = (ich: string, eines: Eines, foto: Eins): boolean =>
  foto.heikel === true && (foto.von === ich || (istDabei(eines, ich) && !istVerborgen(foto)))

/** So long after the room may see new photos it comes upon them by itself. */
const NEU_MS = 7 * TAG

/** Whether the room has photos of it to look at, for somebody who was not there. */
export function raumSiehtFotos(zustand: Zustand, ich: string, id: string, eines: Eines): boolean {
  if (
    laeuft(eines) ||
    eines.gemerkt[ich] === 'weg' ||
    !funktionAn('erlebnis_album', zustand.mitglieder[ich])
  ) {
    return false
  }
  return jeErlebnis(zustand.album.fotos, id).some(
    ([, foto]) =>
      jetzt() < (foto.raumSeit ?? 0) + WIDERSPRUCH_STUNDEN * 3600_000 + NEU_MS &&
      wieSichtbar(zustand, ich, eines, foto) === 'scharf',
  )
}

/** A photo by its id from outside, where the member may know of it. */
export function dieses(zustand: Zustand, ich: string, id: unknown) {
  const foto = eintrag(zustand.album.fotos, id)
  const eines = foto && eintrag(nurLesen(zustand.experiences.erlebnisse), foto.erlebnis)
  const wie = eines && wieSichtbar(zustand, ich, eines, foto)
  return wie && { foto, eines, wie }
}
