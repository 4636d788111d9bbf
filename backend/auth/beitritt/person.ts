import type { Einladungsfelder } from '../../../src/promoter/typen'
import { istSprache, type Sprache } from '../../../src/texts/sprachen'
import { Abweisung } from '../../Abweisung'
import { text, wahr } from '../../lesen'
import { personennameLesen } from '../../mitglieder/name'
import { t } from '../../texte'

/** What every road into the app asks a new person. */
export interface Person {
  vorname: string
  sprache: Sprache
  land: string
  agb: string | null
  einladung: Einladungsfelder
}

type Feld = 'vorname' | 'volljaehrig' | 'sprache' | 'land' | 'agb_version' | keyof Einladungsfelder

export function personLesen(angaben: Partial<Record<Feld, unknown>>): Person {
  const vorname = personennameLesen(angaben.vorname)
  if (angaben.volljaehrig !== true)
    throw new Abweisung(400, t('abw.ab_18', 'VELUN ist ab 18 — bitte bestätigen.'))
  return {
    vorname,
    sprache: istSprache(angaben.sprache) ? angaben.sprache : 'de',
    land: /^[A-Z]{2}$/.test(text(angaben.land)) ? text(angaben.land) : 'CH',
    agb: kurz(angaben.agb_version),
    einladung: {
      promoter_code: kurz(angaben.promoter_code),
      freunde_code: kurz(angaben.freunde_code),
      einladung_kanal: kurz(angaben.einladung_kanal),
      einladung_freund: wahr(angaben.einladung_freund),
      einlader_niemand: wahr(angaben.einlader_niemand),
      einlader_ueberstimmt: kurz(angaben.einlader_ueberstimmt),
    },
  }
}

const kurz = (wert: unknown) => (typeof wert === 'string' ? wert.slice(0, 12) : null)
