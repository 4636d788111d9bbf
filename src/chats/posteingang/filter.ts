import { t } from '@/shell/texte'
import type { ChatZeile, Posteingang } from '../typen'

export type Filter = 'alle' | 'ungelesen' | 'favoriten' | 'gruppen' | 'direkt' | 'raum' | 'event'

interface FilterWahl {
  titel: () => string
  passt: (zeile: ChatZeile) => boolean
  /** What the choice tells beside its name, of the record and of the rows it could show. */
  zahl?: (eingang: Posteingang, zeilen: readonly ChatZeile[]) => number | undefined
  /** Offered only while it would show something. */
  selten?: boolean
}

const istRaum = ({ typ }: ChatZeile) => typ === 'raum' || typ === 'kunde'

/** The ways to narrow the list, in the order in which they are offered. */
export const FILTER: Record<Filter, FilterWahl> = {
  alle: { titel: () => t('pe.alle', 'Alle'), passt: () => true, zahl: ({ ungelesen }) => ungelesen },
  ungelesen: {
    titel: () => t('pe.ungelesen', 'Ungelesen'),
    passt: ({ ungelesen, markiert }) => ungelesen > 0 || markiert === true,
    zahl: ({ ungelesen }) => ungelesen,
  },
  favoriten: {
    titel: () => t('pe.favoriten', 'Favoriten'),
    passt: ({ favorit }) => favorit === true,
    selten: true,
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
      zeilen
        .filter((zeile) => istRaum(zeile) && !zeile.stumm)
        .reduce((summe, { ungelesen }) => summe + ungelesen, 0),
  },
  event: {
    titel: () => t('pe.events', 'Events'),
    passt: ({ art }) => art === 'event',
    zahl: ({ ungelesen_je }) => ungelesen_je.event,
  },
}

/** The ways on offer now; the one chosen stays, whatever it shows. */
export const angeboten = (zeilen: readonly ChatZeile[], gewaehlt: Filter): Filter[] =>
  (Object.keys(FILTER) as Filter[]).filter((einer) => {
    const { selten, passt } = FILTER[einer]
    return !selten || einer === gewaehlt || zeilen.some(passt)
  })
