/** A browser saves by itself what comes as a download, and tells where. */
export async function herunterladen(adresse: string): Promise<void> {
  const link = document.createElement('a')
  link.href = adresse
  link.download = ''
  link.click()
}
