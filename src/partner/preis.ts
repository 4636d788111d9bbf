import { t } from '@/shell/texte'
import { guenstigste, hatPreis } from './guenstigste'
import type { Leistung, Preis } from './typen'

/** "CHF 45.00 pro Person" */
export const betragText = ({ rappen, waehrung = 'CHF', einheit = 'person' }: Preis): string =>
  t(`partnerkarte.preis_${einheit}`, '{betrag}', { betrag: `${waehrung} ${(rappen / 100).toFixed(2)}` })

export const preisText = (leistung: Leistung): string =>
  hatPreis(leistung)
    ? betragText({
        rappen: leistung.preis_rappen,
        waehrung: leistung.waehrung,
        einheit: leistung.preis_einheit,
      })
    : t('partnerkarte.preis_anfrage', 'Preis auf Anfrage')

/** Empty where every price is on request. */
export function abPreis(leistungen: readonly Leistung[]): string {
  const eine = guenstigste(leistungen)
  return eine ? t('pk.ab', 'ab {preis}', { preis: preisText(eine) }) : ''
}

/** For how many people an offer is; empty for any number. */
export function gruppeText({ personen_min: min, personen_max: max }: Leistung): string {
  if (min && max) return t('partnerkarte.gruppe', '{min}–{max} Personen', { min, max })
  if (min) return t('partnerkarte.gruppe_ab', 'ab {min} Personen', { min })
  return max ? t('partnerkarte.gruppe_bis', 'bis {max} Personen', { max }) : ''
}

export const personenText = (n: number): string =>
  n === 1 ? t('partnerkarte.eine_person', '1 Person') : t('partnerportal.an_personen', '{n} Personen', { n })
