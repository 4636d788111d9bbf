import type { Einladungsfelder } from '../../../src/promoter/typen'
import { bitten } from '../../friends/freundschaft'
import { neueId } from '../../kennung'
import { type Einlader, type Mitglied, NEUES_KONTO } from '../../mitglied'
import { freierName } from '../../profile/konto/freierName'
import { ausSuche, codeInhaber, codeVergeben } from '../../promoter/codes'
import { istPromoter } from '../../promoter/rolle/stand'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { Person } from './person'

/** What the road into the app has proved or asked besides. */
type Weiteres = Partial<Omit<Mitglied, 'id' | 'konto'>> & { konto: Partial<Mitglied['konto']> }

/** The account of a new person. */
export function mitgliedAnlegen(
  zustand: Zustand,
  { vorname, sprache, land, agb, einladung }: Person,
  { konto, ...weiteres }: Weiteres,
): Mitglied {
  const id = neueId()
  const mitglied: Mitglied = {
    id,
    konto: { ...NEUES_KONTO, display_name: vorname, language: sprache, country: land, ...konto },
    nummer: '',
    geschlecht: '',
    geburtsdatum: '',
    zuletzt: jetzt(),
    funktionen: {},
    benutzername: freierName(zustand, vorname),
    agb,
    einlader: einlader(zustand, einladung),
    ohne_einlader: einladung.einlader_niemand,
    ...weiteres,
  }
  zustand.mitglieder[id] = mitglied
  codeVergeben(zustand, 'f', id)
  zustand.promoter.einstiege[id] = { schritte: {} }
  // By the friend's own link, not by a code that anybody found.
  const { einlader: tipp } = mitglied
  if (tipp?.freund && tipp.art === 'f' && tipp.kanal !== 'suche') bitten(zustand, mitglied, tipp.mitglied)
  return mitglied
}

function einlader(zustand: Zustand, einladung: Einladungsfelder): Einlader | undefined {
  const { freunde_code, promoter_code, einladung_kanal, einladung_freund, einlader_ueberstimmt } = einladung
  const art = freunde_code ? 'f' : 'p'
  const mitglied = codeInhaber(zustand, art, freunde_code ?? promoter_code)
  if (!mitglied) return undefined
  return {
    mitglied: mitglied.id,
    art,
    // The word of who joins is not enough: it decides who may write to whom.
    kanal: ausSuche(zustand, freunde_code) ? 'suche' : einladung_kanal,
    freund: einladung_freund,
    ueberstimmt: einlader_ueberstimmt,
    seit: jetzt(),
    promoter: istPromoter(zustand, mitglied.id),
  }
}
