import type { Wartend } from '@/shell/ausgang/auftrag'
import { haengt } from '@/shell/ausgang/haengt'
import { prozentText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import type { Auflage, Publikum, StoryGeteilt } from '../typen'
import type { Storyteil } from './entwurf'

/** The outbox's row of a member's stories: they leave one after the other. */
export const STORYS = 'stories'

/** A story on its way, or its outcome that the member has not seen. */
export type Unterwegs = Wartend<Storyteil>

/** What the back end has not taken goes back onto the canvas, and keeps its entry until it is sent again. */
export const zurueckgeholt = (alle: readonly Unterwegs[]): Storyteil[] =>
  alle
    .filter(({ fehler }) => fehler)
    .map(({ id, bild, ruf: { datei } }) => ({
      ...bild,
      auftrag: id,
      medium: { ...bild.medium, uri: datei?.uri ?? bild.medium.uri },
    }))

/** For whom it was posted, and with which music: on the canvas again it must not be for more people by itself. */
export function warFuer({ ruf: { felder = {} } }: Unterwegs): { publikum: Publikum; musik: string } {
  const { musik = '' }: Auflage = JSON.parse(String(felder.overlay))
  return { publikum: felder.sichtbarkeit as Publikum, musik }
}

type Ausgang = 'laeuft' | 'online' | 'pruefung' | 'abgelehnt' | 'fehler'

export function ausgangVon({ fehler, angekommen, antwort }: Unterwegs): Ausgang {
  if (fehler) return 'fehler'
  if (!angekommen) return 'laeuft'
  const { status } = antwort as StoryGeteilt
  if (status === 'approved') return 'online'
  return status === 'rejected' ? 'abgelehnt' : 'pruefung'
}

export const prozent = ({ anteil = 0 }: Unterwegs): number => Math.round(anteil * 100)

/** How a story stands, at a glance and in words. */
export function standVon(einer: Unterwegs): [zeichen: string, worte: string] {
  switch (ausgangVon(einer)) {
    case 'online':
      return ['✓', t('ew.seg_st_online', 'online')]
    case 'pruefung':
      return ['⏳', t('ew.seg_st_pruefung', 'in Prüfung')]
    case 'abgelehnt':
      return ['✕', t('ew.seg_st_abgelehnt', 'abgelehnt')]
    case 'fehler':
      return ['!', t('ew.seg_st_fehler', 'nicht gesendet')]
    default:
      return [`${prozent(einer)}%`, prozentText(prozent(einer))]
  }
}

const ZUERST: readonly Ausgang[] = ['laeuft', 'fehler', 'abgelehnt', 'pruefung']

/** The same of all together: what still leaves comes first, then what the member has to know. */
export function standAller(alle: readonly Unterwegs[]): ReturnType<typeof standVon> | undefined {
  const wichtig = ZUERST.flatMap((stand) => alle.find((einer) => ausgangVon(einer) === stand) ?? [])
  const eine = wichtig[0] ?? alle[0]
  return eine && standVon(eine)
}

/** What stands over them: how far it is, or how it went. */
export function ueberschrift(alle: readonly Unterwegs[]): string {
  const i = alle.findIndex((einer) => ausgangVon(einer) === 'laeuft')
  const einer = alle[i]
  if (einer) {
    const werte = { n: i + 1, von: alle.length, p: prozent(einer) }
    return t('ew.seg_prozent', 'Story {n} von {von} … {p} %', werte)
  }
  const stand = standAller(alle)?.[1] ?? ''
  return erledigt(alle) ? t('ew.seg_zuletzt', 'Zuletzt geteilt: {stand}', { stand }) : stand
}

/** Nothing more happens by itself: each has its outcome, or waits for the member. */
export const steht = (alle: readonly Unterwegs[]): boolean =>
  alle.length > 0 && alle.every((einer) => ausgangVon(einer) !== 'laeuft')

/** All have their outcome, and nothing is left to do. */
export const erledigt = (alle: readonly Unterwegs[]): boolean =>
  steht(alle) && !alle.some(({ fehler }) => fehler)

/** The story that the row is at, where the row stands still. */
export const haengende = (alle: readonly Unterwegs[]): Unterwegs | undefined =>
  alle.find((einer) => !einer.fehler && haengt(einer))

const grundVon = ({ fehler, antwort }: Unterwegs): string => fehler ?? (antwort as StoryGeteilt)?.reason ?? ''

const abgelehnt = (einer: Unterwegs): string =>
  grundVon(einer) || t('ui.st_abgelehnt', 'Diese Story kann so nicht erscheinen.')

/** What the member hears of it all; nothing where one story is simply there. */
export function bericht(alle: readonly Unterwegs[]): string {
  const staende = alle.map(ausgangVon)
  const [einzige, ...weitere] = alle
  if (einzige && !weitere.length) {
    if (staende[0] === 'online') return ''
    if (staende[0] === 'abgelehnt') return abgelehnt(einzige)
    return grundVon(einzige) || t('ui.st_wird_geprueft', 'Wird geprüft — bitte etwas Geduld.')
  }
  const zahl = (stand: Ausgang) => staende.filter((einer) => einer === stand).length
  const zeilen = (stand: Ausgang, worte: (einer: Unterwegs) => string) =>
    alle.flatMap((einer, i) =>
      staende[i] === stand ? t('ew.seg_zeile', 'Story {n}: {stand}', { n: i + 1, stand: worte(einer) }) : [],
    )
  const fehler = zahl('fehler')
  return [
    t('ew.seg_fertig', '{n} Stories geteilt: {online} online, {pruefung} in Prüfung, {weg} abgelehnt.', {
      n: alle.length - fehler,
      online: zahl('online'),
      pruefung: zahl('pruefung'),
      weg: zahl('abgelehnt'),
    }),
    ...(fehler
      ? [
          t(
            'ew.seg_nicht_gesendet',
            '{n} nicht gesendet — sie bleiben hier, du kannst sie nochmals senden.',
            { n: fehler },
          ),
        ]
      : []),
    ...zeilen('fehler', grundVon),
    ...zeilen('abgelehnt', (einer) => `${t('ew.seg_st_abgelehnt', 'abgelehnt')} — ${abgelehnt(einer)}`),
  ].join('\n')
}
