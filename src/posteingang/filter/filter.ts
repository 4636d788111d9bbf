import type { ChatListe, ChatZeile, Posteingang } from '@/chats/zeile/typen'
import { t } from '@/shell/texte'

type Eingebaut = 'alle' | 'ungelesen' | 'favoriten' | 'gruppen' | 'direkt' | 'raum' | 'event' | 'erwaehnt'

/** A way to narrow the inbox; "liste:" goes before the id of a list that the member has made. */
export type Filter = Eingebaut | `liste:${string}`

interface FilterWahl {
  titel: () => string
  passt: (zeile: ChatZeile) => boolean
  /** What the choice tells beside its name, of the record and of the rows it could show. */
  zahl?: (eingang: Posteingang, zeilen: readonly ChatZeile[]) => number | undefined
}

const istRaum = ({ typ }: ChatZeile) => typ === 'raum' || typ === 'kunde'

const summe = (zeilen: readonly ChatZeile[], was: 'ungelesen' | 'erwaehnt') =>
  zeilen.reduce((bisher, { [was]: n = 0 }) => bisher + n, 0)

/** In the order in which they are offered. */
export const FILTER: Record<Eingebaut, FilterWahl> = {
  alle: { titel: () => t('pe.alle', 'Alle'), passt: () => true, zahl: ({ ungelesen }) => ungelesen },
  ungelesen: {
    titel: () => t('pe.ungelesen', 'Ungelesen'),
    passt: ({ ungelesen, markiert }) => ungelesen > 0 || markiert === true,
    zahl: ({ ungelesen }) => ungelesen,
  },
  favoriten: {
    titel: () => t('pe.favoriten', 'Favoriten'),
    passt: ({ favorit }) => favorit === true,
  },
  gruppen: {
    titel: () => t('pe.gruppen', 'Gruppen'),
    passt: ({ typ }) => typ === 'gruppe',
    zahl: (_, zeilen) => zeilen.filter(({ typ }) => typ === 'gruppe').length,
  },
  direkt: {
    titel: () => t('pe.direkt', 'Direkt'),
    passt: ({ art }) => art === 'direkt',
    zahl: ({ ungelesen_je }) => ungelesen_je.direkt,
  },
  raum: {
    titel: () => t('pe.raeume', 'Räume'),
    passt: istRaum,
    zahl: (_, zeilen) =>
      summe(
        zeilen.filter((zeile) => istRaum(zeile) && !zeile.stumm),
        'ungelesen',
      ),
  },
  event: {
    titel: () => t('pe.events', 'Events'),
    passt: ({ art }) => art === 'event',
    zahl: ({ ungelesen_je }) => ungelesen_je.event,
  },
  erwaehnt: {
    titel: () => `@ ${t('pe.erwaehnt', 'Erwähnungen und Antworten')}`,
    passt: ({ erwaehnt = 0 }) => erwaehnt > 0,
    zahl: (_, zeilen) => summe(zeilen, 'erwaehnt'),
  },
}

const istEingebaut = (filter: Filter): filter is Eingebaut => filter in FILTER

export const passt = (filter: Filter, zeile: ChatZeile): boolean =>
  istEingebaut(filter)
    ? FILTER[filter].passt(zeile)
    : zeile.listen?.some((id) => filter === `liste:${id}`) === true

interface Angebot {
  filter: Filter
  titel: string
  zahl?: number
}

/** The ways on offer, with what each tells. */
export function angeboten(
  eingang: Posteingang,
  zeilen: readonly ChatZeile[],
  listen: readonly ChatListe[] = [],
): Angebot[] {
  const eingebaute = Object.keys(FILTER) as Eingebaut[]
  return [
    ...eingebaute.map((filter) => ({
      filter,
      titel: FILTER[filter].titel(),
      zahl: FILTER[filter].zahl?.(eingang, zeilen),
    })),
    ...listen.map(({ id, name }) => {
      const filter = `liste:${id}` as const
      return { filter, titel: name, zahl: eingang.ungelesen_je[filter] }
    }),
  ]
}
