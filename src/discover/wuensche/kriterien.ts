import type { Wunschauswahl } from '@/profile/typen'
import type { Wahlpaar } from '@/shell/kit/blatt/auswahl'
import { name } from '@/shell/optionsname'
import { kmText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'

type Art = 'eines' | 'mehrere' | 'skala' | 'spanne'

/** Something that a member wishes for, or tells of themselves in the protected area. */
export interface Kriterium {
  key: string
  art: Art
  /** A list of the choice catalogue. */
  quelle?: keyof Wunschauswahl
  /** Its values have the names that they have everywhere. */
  nachNamen?: boolean
  optionen?: () => Wahlpaar[]
  /** The two ends of a scale. */
  enden?: () => [links: string, rechts: string]
}

export const KRITERIEN: readonly Kriterium[] = [
  { key: 'groesse', art: 'spanne' },
  { key: 'erscheinung', art: 'mehrere' },
  { key: 'lebensstil', art: 'mehrere', quelle: 'lebensstil' },
  { key: 'beruf', art: 'eines', quelle: 'berufsfelder' },
  { key: 'bildung', art: 'eines', quelle: 'bildung' },
  {
    key: 'kinder',
    art: 'eines',
    optionen: () => [
      ['keine', t('js.p_keine_kinder', 'keine Kinder')],
      ['hat', t('js.p_hat_kinder', 'hat Kinder')],
      ['egal', t('js.p_beides_ok', 'beides ok')],
    ],
  },
  {
    key: 'kinderwunsch',
    art: 'eines',
    optionen: () => [
      ['ja', t('profil.o_ja', 'ja')],
      ['nein', t('profil.o_nein', 'nein')],
      ['offen', t('profil.o_offen', 'offen')],
    ],
  },
  {
    key: 'rauchen',
    art: 'eines',
    optionen: () => [
      ['nein', t('js.p_nichtraucher', 'Nichtraucher:in')],
      ['gelegentlich', t('js.p_gelegentlich_ok', 'gelegentlich ok')],
      ['ja', t('js.p_ok', 'ok')],
    ],
  },
  {
    key: 'alkohol',
    art: 'eines',
    optionen: () => [
      ['nein', t('js.p_kein_alkohol', 'kein Alkohol')],
      ['gelegentlich', t('js.p_gelegentlich_ok', 'gelegentlich ok')],
      ['regelmaessig', t('js.p_ok', 'ok')],
    ],
  },
  { key: 'freizeit', art: 'mehrere', quelle: 'interessen', nachNamen: true },
  {
    key: 'sport',
    art: 'eines',
    optionen: () => [
      ['regelmaessig', t('profil.regelmaessig', 'regelmässig')],
      ['gelegentlich', t('profil.gelegentlich', 'gelegentlich')],
      ['nie', t('js.p_nicht_wichtig', 'nicht wichtig')],
    ],
  },
  {
    key: 'reisen',
    art: 'eines',
    optionen: () => [
      ['viel', t('js.p_viel_unterwegs', 'viel unterwegs')],
      ['gelegentlich', t('profil.gelegentlich', 'gelegentlich')],
      ['wenig', t('js.p_lieber_zuhause', 'lieber zuhause')],
    ],
  },
  {
    key: 'kommunikation',
    art: 'eines',
    optionen: () => [
      ['persoenlich', t('profil.c_persoenlich', 'persönlich')],
      ['telefon', t('profil.c_telefon', 'telefonieren')],
      ['nachrichten', t('profil.c_schreiben', 'schreiben')],
    ],
  },
  {
    key: 'naehe_freiraum',
    art: 'skala',
    enden: () => [t('profil.r_viel_frei', 'viel Freiraum'), t('profil.r_viel_naehe', 'viel Nähe')],
  },
  { key: 'beziehungsziel', art: 'eines', quelle: 'goals', nachNamen: true },
  { key: 'entfernung', art: 'eines', quelle: 'radien' },
  { key: 'sprache', art: 'mehrere', quelle: 'sprachen' },
  { key: 'religion', art: 'eines', quelle: 'religion' },
]

export const GESCHUETZTE_FELDER: readonly Kriterium[] = [
  { key: 'orientierung', art: 'eines', quelle: 'orientierung' },
  {
    key: 'bedeutung_sexualitaet',
    art: 'skala',
    enden: () => [t('app.wenig_wichtig', 'wenig wichtig'), t('profil.r_sehr_wichtig', 'sehr wichtig')],
  },
  {
    key: 'naehe_zaertlichkeit',
    art: 'skala',
    enden: () => [t('app.wenig', 'wenig'), t('app.sehr_viel', 'sehr viel')],
  },
  { key: 'beduerfnis', art: 'mehrere', quelle: 'beduerfnisse' },
  { key: 'vorlieben', art: 'mehrere', quelle: 'vorlieben' },
  { key: 'grenzen', art: 'mehrere', quelle: 'grenzen' },
  { key: 'beziehungsmodell', art: 'eines', quelle: 'beziehungsmodell' },
]

/** What there is to choose, each value with its text. */
export function auswahlFuer({ quelle, nachNamen, optionen }: Kriterium, katalog: Wunschauswahl): Wahlpaar[] {
  if (optionen) return optionen()
  const werte = quelle ? katalog[quelle] : []
  if (quelle === 'radien') {
    return katalog.radien.map((km) => [`${km}`, km ? kmText(km) : t('profil.ganzes_land', 'ganzes Land')])
  }
  return Array.isArray(werte)
    ? werte.map((wert: string) => [wert, nachNamen ? name(wert) : (katalog.texte[wert] ?? wert)])
    : []
}
