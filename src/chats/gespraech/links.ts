import { WEBSITE } from '@/shell/daten/einstellungen'
import { woertlich } from '@/shell/schreibweise/woertlich'

/** A piece of a message: plain words, a link, or the name of a member whom it mentions. */
export interface Textteil {
  /** Its own within the message. */
  schluessel: string
  text: string
  /** Where the link leads. */
  ziel?: string
  erwaehnt?: boolean
}

/** All that an address may hold. */
const ZEICHEN = '[^\\s<>"\'«»„“”]'

const MIT_SCHEMA = new RegExp(`https?://${ZEICHEN}+`, 'i')

const LINK = new RegExp(
  [`\\bhttps?://${ZEICHEN}+`, `\\bwww\\.${ZEICHEN}+`, ...eigeneSeiten(WEBSITE.split('/')[2])].join('|'),
  'gi',
)

/**
 * The pages of the service's website are links without a scheme too. The names before its host are looked up
 * backwards from there: forwards, a long word full of dots would take quadratic time.
 */
function eigeneSeiten(host?: string): string[] {
  const seite = host && `${woertlich(host)}/`
  return seite ? [`(?=${seite})(?<=\\b((?:[a-z\\d-]+\\.)*))${seite}${ZEICHEN}*`] : []
}

/** The address that a link's text stands for; empty without a host. */
export function linkZiel(text: string): string {
  const ziel = /^https?:\/\//i.test(text) ? text : `https://${text}`
  return /^https?:\/\/[^\s/]/i.test(ziel) ? ziel : ''
}

/** The first address that is written out in full, or nothing. */
export const ersteUrl = (text: string): string => linkZiel(ohneSatzzeichen(MIT_SCHEMA.exec(text)?.[0] ?? ''))

/** A text cut up at its links; `schluessel` stands before the keys of its parts. */
export function mitLinks(text: string, schluessel = ''): Textteil[] {
  const teile: Textteil[] = []
  let ende = 0
  const bis = (stelle: number, ziel?: string) => {
    if (stelle > ende) teile.push({ schluessel: schluessel + ende, text: text.slice(ende, stelle), ziel })
    ende = stelle
  }
  for (const { 0: fund, 1: davor = '', index } of text.matchAll(LINK)) {
    const adresse = ohneSatzzeichen(davor + fund)
    const ziel = linkZiel(adresse)
    if (!ziel) continue
    bis(index - davor.length)
    bis(ende + adresse.length, ziel)
  }
  bis(text.length)
  return teile
}

/** Punctuation at the end belongs to the sentence around the address. */
const ohneSatzzeichen = (adresse: string): string => /.*[^.,;:!?)\]}'"‘’]/.exec(adresse)?.[0] ?? ''
