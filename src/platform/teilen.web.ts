export async function teilen(text: string): Promise<'geteilt' | 'kopiert'> {
  if ('share' in navigator) {
    await navigator.share({ text })
    return 'geteilt'
  }
  // Most browsers on a computer can't share.
  await (navigator as Navigator).clipboard.writeText(text)
  return 'kopiert'
}
