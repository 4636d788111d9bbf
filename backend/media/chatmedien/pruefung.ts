import sharp from 'sharp'
import type { NurLesbar } from '../../lager/beobachten'
import { jetzt } from '../../uhr'
import type { Befund, GespeichertesMedium } from './typen'

/** So long the people who look at new pictures take here. */
export const PRUEFUNG_MS = 6000

/** Stands in for them: a picture all in red is refused, one all in yellow counts as naked skin. */
export async function befundVon(bild: Buffer): Promise<Befund> {
  const { data } = await sharp(bild).resize(4, 4, { fit: 'fill' }).removeAlpha().raw().toBuffer({
    resolveWithObject: true,
  })
  const ganz = (passt: (rot: number, gruen: number, blau: number) => boolean) =>
    Array.from({ length: data.length / 3 }, (_, i) => data.subarray(i * 3, i * 3 + 3)).every(
      ([rot = 0, gruen = 0, blau = 0]) => passt(rot, gruen, blau),
    )
  if (ganz((rot, gruen, blau) => rot > 200 && gruen < 60 && blau < 60)) {
    return { grund: 'regeln' }
  }
  return ganz((rot, gruen, blau) => rot > 200 && gruen > 200 && blau < 80) ? { nackt: true } : {}
}

/** How far the review of a picture is that came at this time. */
export function pruefung({ at, befund }: Pick<GespeichertesMedium, 'at' | 'befund'>) {
  if (jetzt() < at + PRUEFUNG_MS) return 'review'
  return befund.grund ? 'rejected' : 'approved'
}

export const stand = (medium: NurLesbar<GespeichertesMedium>): 'review' | 'approved' | 'rejected' =>
  medium.art === 'sprache' ? 'approved' : medium.film ? 'review' : pruefung(medium)
