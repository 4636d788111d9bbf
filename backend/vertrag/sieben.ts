type Json = null | boolean | number | string | Json[] | { [name: string]: Json }

/**
 * The record without its additions, each named by its way (`chats.darf_snap`), and without what is empty in it, but for
 * `immer`.
 */
export function sieben(satz: Json, zugaben: readonly string[] = [], immer: readonly string[] = []): Json {
  if (Array.isArray(satz)) return satz.map((einer) => sieben(einer, zugaben, immer))
  if (satz === null || typeof satz !== 'object') return satz
  const bleibt = Object.entries(satz)
    .filter(([name]) => !zugaben.includes(name))
    .map(([name, wert]) => [name, sieben(wert, darunter(zugaben, name), darunter(immer, name))] as const)
    .filter(([name, wert]) => immer.includes(name) || !istLeer(wert))
  return Object.fromEntries(bleibt)
}

/** A star stands for any name, as where a record is a map by ids. */
const darunter = (zugaben: readonly string[], name: string): string[] =>
  zugaben.flatMap((weg) => {
    const [erster, ...rest] = weg.split('.')
    return rest.length && (erster === name || erster === '*') ? rest.join('.') : []
  })

const istLeer = (wert: Json): boolean =>
  wert === null || wert === '' || (typeof wert === 'object' && Object.keys(wert).length === 0)
