import type { Gruppe } from '../../../src/promoter/kalender/typen'
import { tagBeginn, tagNach, tagUm } from '../../tage'
import { t } from '../../texte'
import { laufende, preis } from './incentives'

const STUNDE = 3600_000
/** So far ahead the dates stand. */
const WOCHEN = 8
const [DIENSTAG, SAMSTAG] = [2, 6]

export interface Programmpunkt {
  id: string
  gruppe: Gruppe
  titel: string
  /** From day to day, or from one moment to another. */
  wann: { von: string; bis: string } | { start: number; ende: number }
  ort?: string
  link: string
}

/** Everything that promoters are invited to, from today on, in its order. */
export function termine(): Programmpunkt[] {
  const heute = tagUm()
  const tage = Array.from({ length: WOCHEN * 7 }, (_, n) => tagNach(heute, n))
  const am = (tag: string, stunde: number, dauer: number) => {
    const start = tagBeginn(tag) + stunde * STUNDE
    return { start, ende: start + dauer * STUNDE }
  }
  const anWochentag = (welcher: number) => tage.filter((tag) => new Date(tag).getUTCDay() === welcher)
  const alle: Programmpunkt[] = [
    ...anWochentag(DIENSTAG).map((tag) => ({
      id: `webinar-${tag}`,
      gruppe: 'webinare' as const,
      titel: t('kal.webinar', 'Webinar: So empfiehlst du VELUN'),
      wann: am(tag, 19, 1),
      link: '/meeting/app',
    })),
    // The first of each month.
    ...anWochentag(SAMSTAG)
      .filter((tag) => Number(tag.slice(8)) <= 7)
      .map((tag) => ({
        id: `treffen-${tag}`,
        gruppe: 'events' as const,
        titel: t('kal.treffen', 'Promoter-Treffen'),
        wann: am(tag, 14, 3),
        ort: 'Zürich',
        link: '/promoter#kalender',
      })),
    ...laufende().flatMap((eines) => {
      const { id, quali_bis, event_von, event_bis } = eines
      const { titel, ort } = preis(eines)
      return [
        {
          id: `quali-${id}`,
          gruppe: 'incentives' as const,
          titel: t('kal.quali_ende', 'Letzter Tag: {titel}', { titel: titel() }),
          wann: { von: quali_bis, bis: quali_bis },
          link: '/promoter#kalender',
        },
        {
          id: `incentive-${id}`,
          gruppe: 'incentives' as const,
          titel: titel(),
          wann: { von: event_von, bis: event_bis },
          ort,
          link: '/promoter#kalender',
        },
      ]
    }),
  ]
  return alle.filter((punkt) => letzterTag(punkt) >= heute).sort((a, b) => beginn(a) - beginn(b))
}

const letzterTag = ({ wann }: Programmpunkt): string => ('bis' in wann ? wann.bis : tagUm(wann.ende))

const beginn = ({ wann }: Programmpunkt): number => ('von' in wann ? tagBeginn(wann.von) : wann.start)
