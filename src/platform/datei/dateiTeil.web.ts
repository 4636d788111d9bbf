import type { Datei } from './dateiTeil'

export async function dateiTeil({ uri, name, typ }: Datei): Promise<Blob> {
  const inhalt = await (await fetch(uri)).blob()
  return new File([inhalt], name, { type: typ })
}
