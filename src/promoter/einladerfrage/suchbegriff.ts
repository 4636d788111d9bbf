import type { EinladerTreffer } from '../typen'

const MIN_ZEICHEN = 3

const ohneAt = (text: string) => text.replace(/^@/, '')

/** What to search for; empty while the text is too short to mean anybody. */
export function suchbegriff(text: string): string {
  const begriff = text.trim()
  return ohneAt(begriff).length < MIN_ZEICHEN ? '' : begriff
}

/** The one hit whose code the person typed out. */
export function genauerTreffer(treffer: EinladerTreffer[], begriff: string): EinladerTreffer | undefined {
  const code = ohneAt(begriff).toUpperCase()
  const genau = treffer.filter((einer) => einer.code.toUpperCase() === code)
  return genau.length === 1 ? genau[0] : undefined
}
