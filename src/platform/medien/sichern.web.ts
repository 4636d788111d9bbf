import { herunterladen } from './herunterladen'

interface Datei {
  adresse: string
  name: string
  art: 'foto' | 'video' | 'sprache'
  titel: string
}

export async function sichern({ adresse }: Datei): Promise<'gesichert' | 'verboten' | 'geoeffnet'> {
  await herunterladen(adresse)
  return 'geoeffnet'
}
