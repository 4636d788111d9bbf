export async function teilen(text: string): Promise<'geteilt' | 'kopiert' | 'gelassen'> {
  if ('share' in navigator) {
    return navigator.share({ text }).then(() => 'geteilt', abgebrochen)
  }
  // Most browsers on a computer can't share.
  await (navigator as Navigator).clipboard.writeText(text)
  return 'kopiert'
}

/** As on a phone it is no failure to change one's mind. */
function abgebrochen(grund: Error): 'gelassen' {
  if (grund.name !== 'AbortError') throw grund
  return 'gelassen'
}

export async function textdateiTeilen(name: string, text: string): Promise<void> {
  const datei = new File([text], name, { type: 'text/plain' })
  const wie = { files: [datei] }
  if (navigator.canShare?.(wie)) {
    await navigator.share(wie).catch(abgebrochen)
    return
  }
  const link = document.createElement('a')
  link.href = URL.createObjectURL(datei)
  link.download = name
  link.click()
  // The browser has begun to read it by then.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}
