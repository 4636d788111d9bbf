import type { Datei } from '../datei/dateiTeil'

/** A recording as it is sent. */
export const tondatei = async (uri: string): Promise<Datei> => ({
  uri,
  name: 'sprache.m4a',
  typ: 'audio/m4a',
})
