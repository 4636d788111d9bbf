import { MEDIEN_TAGE } from '../../../src/media/grenzen'
import { TAG } from '../../bremsen'
import type { NurLesbar } from '../../lager/beobachten'
import { jetzt } from '../../uhr'
import type { GespeichertesMedium } from './typen'

type Medium = NurLesbar<GespeichertesMedium>

/** So many days before a medium goes the members hear of it. */
const HINWEIS_TAGE = 3

export const endet = ({ at }: Medium): number => at + MEDIEN_TAGE * TAG

export const baldWeg = (medium: Medium): boolean =>
  !istAbgelaufen(medium) && endet(medium) - jetzt() <= HINWEIS_TAGE * TAG

export const istAbgelaufen = (medium: Medium): boolean => jetzt() >= endet(medium)

/** What opens once has been open before this member. */
export const hatGesehen = ({ gesehen }: Medium, wer: string): boolean =>
  (gesehen[wer] ?? Number.POSITIVE_INFINITY) <= jetzt()

/**
 * So long what opens once can be fetched again: on a bad line it may never have shown, and its member may be back from
 * the mountains only days later. The app says when it was seen; who uses another one doesn't.
 */
export const OFFEN_MS = 7 * TAG
