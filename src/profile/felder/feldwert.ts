import type { Gruppen, ProfilAenderung, ProfilDaten } from '../typen'
import { FELDER, type ProfilFeld } from './felder'

/** What a field holds or is given. */
export type Feldwert = string | number | readonly string[] | null

/** So many interests a member puts first. */
const WICHTIGSTE = 3

const GRUPPEN = ['frauen', 'maenner', 'divers']

/** The id of the deeper question behind a field, or null. */
const frageId = (key: string): string | null =>
  key.startsWith('tiefer.') ? key.slice('tiefer.'.length) : null

export const sichtbareFelder = (profil?: ProfilDaten): readonly ProfilFeld[] =>
  FELDER.filter(({ dating }) => !dating || profil?.dating_raum)

/** The field's value; null while it is unset. */
export function wertVon({ key }: ProfilFeld, profil?: ProfilDaten): Feldwert {
  const frage = frageId(key)
  if (frage) return profil?.tiefer?.[frage]?.w ?? null
  if (key === 'seeking' || key === 'nur_mit') return gruppenListe(profil?.[key])
  return (profil?.[key as keyof ProfilDaten] as Feldwert | undefined) ?? null
}

/** Without a choice all groups are meant. */
export const gruppenListe = (roh: Gruppen | undefined): string[] =>
  roh && roh !== 'alle'
    ? String(roh)
        .split(',')
        .filter((gruppe) => GRUPPEN.includes(gruppe))
    : [...GRUPPEN]

/** The change that stores a field's new value. */
export function nutzlast({ key, typ }: ProfilFeld, w: Feldwert, profil?: ProfilDaten): ProfilAenderung {
  const frage = frageId(key)
  if (frage) return { tiefer: { [frage]: leer(w) ? null : { w: w as string | string[] } } }
  if (key === 'interests') {
    const interests = w as string[]
    // Whoever drops an interest no longer counts it among the most important ones. Of a few, all are.
    const bisher = (profil?.top_interests ?? []).filter((eine) => interests.includes(eine))
    return { interests, top_interests: bisher.length || interests.length > WICHTIGSTE ? bisher : interests }
  }
  return { [key]: typ === 'einzel' ? w || null : w }
}

const leer = (w: Feldwert): boolean => w === null || w === '' || (Array.isArray(w) && w.length === 0)
