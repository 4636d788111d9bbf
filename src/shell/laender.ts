import { laender } from '@/texts/de/laender'
import { falten } from './falten'
import { t } from './texte'

interface Land {
  code: string
  name: string
  /** One of those that the picker shows first. */
  kern: boolean
}

/** The country codes that the picker shows first, in this order. */
export const KERN = ['CH', 'LI', 'DE', 'AT', 'FR', 'IT']

/** Every country has a name, so the German package holds the list of them. */
export const CODES = [...Object.keys(laender), 'XX']

export const landName = (code: string): string => t(`land.${code.toUpperCase()}`, code)

/** All countries by their name in the current language, those of `KERN` before the others. */
export function laenderListe(): Land[] {
  const land = (code: string): Land => ({ code, name: landName(code), kern: KERN.includes(code) })
  const andere = CODES.filter((code) => !KERN.includes(code))
    .map((code) => ({ ...land(code), gefaltet: falten(landName(code)) }))
    .sort((a, b) => a.gefaltet.localeCompare(b.gefaltet))
  return [...KERN.map(land), ...andere.map(({ gefaltet, ...eines }) => eines)]
}

/** The countries whose name contains the text, accents and case aside, or whose code it is. */
export function laenderSuchen(text: string, hoechstens = 12): Land[] {
  const gesucht = falten(text.trim())
  if (!gesucht) return []
  return laenderListe()
    .filter(({ code, name }) => falten(name).includes(gesucht) || code.toLowerCase() === gesucht)
    .slice(0, hoechstens)
}
