import type { Datei } from '../datei/dateiTeil'

/** Each browser records in a format of its own. */
export async function tondatei(uri: string): Promise<Datei> {
  const [typ = ''] = (await (await fetch(uri)).blob()).type.split(';')
  return { uri, name: `sprache.${typ.endsWith('mp4') ? 'm4a' : 'webm'}`, typ: typ || 'audio/webm' }
}
