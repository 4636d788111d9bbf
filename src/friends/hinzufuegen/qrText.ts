const MAX = 200

/** What to search for by a scanned code: the person's own, if the text leads to one, else the text itself. */
export function qrText(wert: unknown): string {
  const text = String(wert ?? '').trim()
  const [, name, suche] = /[?&](suche|kontakt)=([^&#]*)/.exec(text) ?? []
  if (name && suche !== undefined) return name === 'kontakt' ? `/f/${entziffert(suche)}` : entziffert(suche)
  const [weg] = /\/[fp]\/[\w-]{2,20}/.exec(text) ?? []
  return weg ?? text.slice(0, MAX)
}

/** Anybody can print a code that can't be decoded. */
function entziffert(wert: string): string {
  try {
    return decodeURIComponent(wert)
  } catch {
    return wert
  }
}
