import { type Datei, dateiTeil } from '@/platform/datei/dateiTeil'

/** "bild.png": a name for a picture that has none of its own. */
export const bildName = (name: string, typ: string): string =>
  `${name}.${['png', 'webp'].find((art) => typ.includes(art)) ?? 'jpg'}`

/** The form for an upload: the file in the part `datei`, beside it the texts that go along. */
export async function dateiForm(datei: Datei, texte: Record<string, string> = {}): Promise<FormData> {
  const form = new FormData()
  form.append('datei', await dateiTeil(datei))
  for (const [name, text] of Object.entries(texte)) form.append(name, text)
  return form
}
