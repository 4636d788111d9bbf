import { LAENDER } from '@/texts/kennungen/laender'
import { locale, t } from '../texte'
import { falten } from './falten'

interface Land {
  code: string
  name: string
  /** The name as searching and sorting compare it. */
  gefaltet: string
  /** One of those that the picker shows first. */
  kern: boolean
}

/** The country codes that the picker shows first, in this order. */
export const KERN = ['CH', 'LI', 'DE', 'AT', 'FR', 'IT']

export const CODES = [...LAENDER, 'XX']

export const landName = (code: string): string => t(`land.${code.toUpperCase()}`, code)

/** All countries by their name in the current language, those of `KERN` before the others. */
export function laenderListe(): Land[] {
  // One for the whole list: a phone takes its time to make a collator.
  const { compare } = new Intl.Collator(locale())
  const andere = CODES.filter((code) => !KERN.includes(code)).map(land)
  return [...KERN.map(land), ...andere.sort((a, b) => compare(a.gefaltet, b.gefaltet))]
}

function land(code: string): Land {
  const name = landName(code)
  return { code, name, gefaltet: falten(name), kern: KERN.includes(code) }
}

/** What people call them besides, folded. */
const AUCH: Record<string, string[]> = {
  GB: [
    'england',
    'uk',
    'angleterre',
    'inghilterra',
    'inglaterra',
    'anglia',
    'schottland',
    'scotland',
    'wales',
  ],
  NL: ['holland', 'hollande', 'olanda', 'holanda', 'holandia'],
  US: ['usa', 'amerika', 'america', 'amerique', 'ameryka'],
}

/** The countries whose name contains the text, accents and case aside, or whose code or other name it is. */
export function laenderSuchen(text: string, hoechstens = 12): Land[] {
  const gesucht = falten(text.trim())
  if (!gesucht) return []
  return laenderListe()
    .filter(
      ({ code, gefaltet }) =>
        gefaltet.includes(gesucht) || code.toLowerCase() === gesucht || heisstAuch(code, gesucht),
    )
    .slice(0, hoechstens)
}

const heisstAuch = (code: string, gesucht: string) =>
  AUCH[code]?.some((name) => name === gesucht || (gesucht.length > 2 && name.startsWith(gesucht)))
