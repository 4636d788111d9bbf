import type { Datei } from '@/platform/datei/dateiTeil'

/** A phone's own picker has let the member crop already. */
export const zuschneiden = async (
  datei: Datei,
  _aspect: [breite: number, hoehe: number],
  _quality: number,
): Promise<Datei | null> => datei
