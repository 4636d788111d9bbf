import type { Einladbare } from '../typen'

const AUF_EINMAL = 20

/** How many friends can be asked at once. */
export const grenze = (liste?: Pick<Einladbare, 'frei_plaetze'>): number =>
  liste ? Math.min(AUF_EINMAL, Math.max(0, liste.frei_plaetze)) : AUF_EINMAL

/** The choice without this one, or with them at its end while there is room. */
export function umschalten(gewaehlt: readonly string[], wer: string, hoechstens: number): readonly string[] {
  if (gewaehlt.includes(wer)) return gewaehlt.filter((einer) => einer !== wer)
  return gewaehlt.length < hoechstens ? [...gewaehlt, wer] : gewaehlt
}
