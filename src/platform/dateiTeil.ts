import type { Datei } from '@/shell/daten/dateiForm'

/** A phone's upload reads the file from its address while sending. */
export const dateiTeil = async ({ uri, name, typ }: Datei): Promise<Blob> =>
  ({ uri, name, type: typ }) as unknown as Blob
