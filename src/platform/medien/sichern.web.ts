interface Datei {
  adresse: string
  name: string
  art: 'foto' | 'video' | 'sprache'
  titel: string
}

/** A browser saves by itself what comes as a download, and tells where. */
export async function sichern({ adresse }: Datei): Promise<'gesichert' | 'verboten' | 'geoeffnet'> {
  const link = document.createElement('a')
  link.href = adresse
  link.download = ''
  link.click()
  return 'geoeffnet'
}
