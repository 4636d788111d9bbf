import { telefonInfo } from '@/shell/schreibweise/telefonInfo'

export const istE164 = (nummer: string): boolean => /^\+[1-9]\d{7,14}$/.test(nummer)

/** A number as somebody wrote it down, in international form; none when it can't be one. */
export function e164(geschrieben: string, land = 'CH'): string | undefined {
  const ziffern = geschrieben
    // "+41 (0)79 …": the 0 is for calls at home. And phones wrap numbers in signs that nobody sees.
    .replace(/^(\s*(?:\+|00)[\d\s]+)\(0\)/, '$1')
    .replace(/[\s\p{Cf}\-()./]/gu, '')
  const eigenes = telefonInfo(land)
  const { vorwahl, trunk } = eigenes.vorwahl ? eigenes : telefonInfo('CH')
  const nummer = ziffern.startsWith('00')
    ? `+${ziffern.slice(2)}`
    : ziffern.startsWith('+')
      ? ziffern
      : trunk && ziffern.startsWith(trunk)
        ? vorwahl + ziffern.slice(trunk.length)
        : /^\d+$/.test(ziffern)
          ? vorwahl + ziffern
          : ziffern
  return istE164(nummer) ? nummer : undefined
}
