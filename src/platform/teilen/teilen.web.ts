export async function teilen(text: string): Promise<'geteilt' | 'kopiert'> {
  if ('share' in navigator) {
    await navigator.share({ text }).catch(abgebrochen)
    return 'geteilt'
  }
  // Most browsers on a computer can't share.
  await (navigator as Navigator).clipboard.writeText(text)
  return 'kopiert'
}

/** As on a phone it is no failure to change one's mind. */
function abgebrochen(grund: Error): void {
  if (grund.name !== 'AbortError') throw grund
}

export async function textdateiTeilen(name: string, text: string): Promise<void> {
  const datei = new File([text], name, { type: 'text/plain' })
  const wie = { files: [datei] }
  if (navigator.canShare?.(wie)) return navigator.share(wie).catch(abgebrochen)
  const link = document.createElement('a')
  link.href = URL.createObjectURL(datei)
  link.download = name
  link.click()
  // The browser has begun to read it by then.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}
