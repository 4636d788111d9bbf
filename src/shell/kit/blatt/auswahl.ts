import { falten } from '../../schreibweise/falten'

export type Wahlpaar = readonly [schluessel: string, label: string]

/** What a choice sheet starts from: one key, several, or none. */
export type Wahlwert = string | readonly string[] | null | undefined

export function alsListe(wert: Wahlwert): readonly string[] {
  if (typeof wert === 'string') return wert ? [wert] : []
  return wert ?? []
}

export function gefunden(optionen: readonly Wahlpaar[], suche: string): readonly Wahlpaar[] {
  const gesucht = falten(suche.trim())
  return gesucht ? optionen.filter(([, label]) => falten(label).includes(gesucht)) : optionen
}
