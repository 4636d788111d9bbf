import { t } from '@/shell/texte'
import type { Kameraziele, Snapfreund } from '../typen'

export interface Empfaengerliste {
  freunde: Snapfreund[]
  gruppen: { id: string; name: string }[]
  /** The ids of the closest friends, and of those who got something last. */
  beste: string[]
  zuletzt: string[]
}

/** Somebody, or a group, to whom the camera sends. */
export interface Empfaenger {
  /** Tells a friend from a group with the same id. */
  schluessel: string
  id: string
  art: 'freund' | 'gruppe'
  name: string
  foto?: string | null
  serie?: number
  /** Why snaps don't get there, though photos do. */
  grund?: string
}

export function empfaengerVon({ freunde, gruppen }: Empfaengerliste): Empfaenger[] {
  return [
    ...freunde.map(({ user_id: id, name, foto, serie, snap, grund }) => ({
      ...{ schluessel: `freund:${id}`, id, art: 'freund' as const, name, foto, serie },
      ...(snap === false && { grund: grund ?? '' }),
    })),
    ...gruppen.map(({ id, name }) => ({ schluessel: `gruppe:${id}`, id, art: 'gruppe' as const, name })),
  ]
}

interface Abschnitt {
  titel: string
  leute: Empfaenger[]
}

/** Everybody once, under the title where one looks for them first; a search finds them under none. */
export function abschnitte(liste: Empfaengerliste, suche: string): Abschnitt[] {
  const alle = empfaengerVon(liste)
  const gesucht = suche.trim().toLowerCase()
  if (gesucht) {
    return [{ titel: '', leute: alle.filter(({ name }) => name.toLowerCase().includes(gesucht)) }]
  }
  const freunde = alle.filter(({ art }) => art === 'freund')
  const aus = (ids: readonly string[]) => ids.flatMap((id) => freunde.find((eine) => eine.id === id) ?? [])
  const beste = aus(liste.beste)
  const zuletzt = aus(liste.zuletzt).filter((eine) => !beste.includes(eine))
  return [
    { titel: `🔥 ${t('snap.beste', 'Beste Freunde')}`, leute: beste },
    { titel: t('snap.zuletzt', 'Zuletzt'), leute: zuletzt },
    { titel: t('pe.gruppen', 'Gruppen'), leute: alle.filter(({ art }) => art === 'gruppe') },
    {
      titel: t('snap.alle_freunde', 'Alle Freunde'),
      leute: freunde.filter((eine) => !beste.includes(eine) && !zuletzt.includes(eine)),
    },
  ].filter(({ leute }) => leute.length > 0)
}

export interface Wahl {
  /** In the order in which they were chosen. */
  gewaehlt: readonly Empfaenger[]
  story: boolean
  alsSnap: boolean
  sekunden: number
}

const ids = (gewaehlt: readonly Empfaenger[], art: Empfaenger['art']) =>
  gewaehlt.flatMap((einer) => (einer.art === art ? einer.id : []))

export function zieleVon({ gewaehlt, story, alsSnap, sekunden }: Wahl): Kameraziele {
  const snap = alsSnap && gewaehlt.length > 0
  return {
    freunde: ids(gewaehlt, 'freund'),
    gruppen: ids(gewaehlt, 'gruppe'),
    story,
    sichtbarkeit: 'freunde',
    snap,
    sekunden: snap ? sekunden : 0,
  }
}
