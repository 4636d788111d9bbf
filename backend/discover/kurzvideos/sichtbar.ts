import type { KurzvideoZugang } from '../../../src/discover/videos/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { verzeichnis } from '../../lager/verzeichnis'
import { alterVon } from '../../mitglieder/alter'
import { raeumeVon } from '../../rooms/angekreuzt'
import { istOffen } from '../../rooms/themen'
import type { Zustand } from '../../zustand'
import { zeigtSich } from '../zeigbar'
import type { GespeichertesVideo } from './typen'

export type Eines = NurLesbar<GespeichertesVideo>

/** Only adults whose selfie is verified see, post and comment, whatever their app asks for. */
export function zugang({ mitglieder }: Zustand, wer: string): KurzvideoZugang {
  const mitglied = nurLesen(mitglieder)[wer]
  if (!mitglied || mitglied.konto.geburt_offen || alterVon(mitglied.geburtsdatum) < 18)
    return { sehen: false, grund: 'alter' }
  return mitglied.konto.selfie_verifiziert ? { sehen: true } : { sehen: false, grund: 'selfie' }
}

export const status = ({ stand, film }: Eines): 'review' | 'approved' | 'rejected' =>
  stand === 'approved' && film ? 'review' : (stand ?? 'review')

/** Whether a member may see a video right now. Lists, comments, bytes and whatever is done with one ask here each time. */
export function darfSehen(zustand: Zustand, ich: string, video: Eines): boolean {
  const { von, oeffentlich } = video
  if (von === ich) return true
  return (
    oeffentlich &&
    status(video) === 'approved' &&
    zugang(zustand, ich).sehen &&
    zugang(zustand, von).sehen &&
    zeigtSich(zustand, von, ich)
  )
}

/** A video by its id from outside, where the member may see it. */
export function sichtbares(zustand: Zustand, ich: string, id: unknown): GespeichertesVideo | undefined {
  const video = eintrag(zustand.kurzvideos.videos, id)
  return video && darfSehen(zustand, ich, video) ? video : undefined
}

/** The topics that a video may be posted to: none that is protected, nor one where others mustn't learn of its members. */
export const offeneRaeume = (zustand: Zustand, wer: string): string[] =>
  raeumeVon(zustand, wer).filter(istOffen)

const nachVon = verzeichnis<GespeichertesVideo>(({ von }) => von)

/** Somebody's, the newest first. */
export const videosVon = ({ kurzvideos }: Zustand, wer: string): [id: string, Eines][] =>
  nachVon(kurzvideos.videos, wer).sort(([, a], [, b]) => b.at - a.at)
