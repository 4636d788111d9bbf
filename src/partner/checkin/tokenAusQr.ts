/** The check-in token in a scanned or pasted text: alone, or in a link of whatever host. */
export function tokenAusQr(text: string): string | undefined {
  const [, imLink] = /\/checkin\/([\w-]{16,64})(?:[?#/].*)?$/.exec(text.trim()) ?? []
  return imLink ?? /^[\w-]{16,64}$/.exec(text.trim())?.[0]
}
