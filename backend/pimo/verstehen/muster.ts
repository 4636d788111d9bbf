/** Numbers as they stand in `sinnVon`: typed, or a word for a number, an hour, a day of the month, a group. */
const ZAHLEN: Readonly<Record<string, string>> = {
  N: '[wh]?(\\d+)',
  H: '[dhowz]?(\\d+)',
  T: '[do]?(\\d+)',
}

/** A pattern of meanings: "um? H uhr"; `N` is any number, `H` an hour, `T` a day of the month. */
export function muster(worte: string, nichtDanach = '', nichtDavor = ''): RegExp {
  const formen = worte.split(' ').map((eines) => {
    const form = eines.replace(/\?$/, '').replace(/\b[NHT]\b/, (was) => ZAHLEN[was] ?? was)
    return eines.endsWith('?') ? `(?: (?:${form}))?` : ` (?:${form})`
  })
  const danach = nichtDanach && `(?! (?:${nichtDanach})(?= |$))`
  const davor = nichtDavor && `(?<! (?:${nichtDavor}))`
  return new RegExp(`${davor}${formen.join('')}(?= |$)${danach}`, 'u')
}
