import type { ProfilDaten, Wunschauswahl } from '@/profile/typen'
import { name } from '@/shell/optionsname'
import { t } from '@/shell/texte'
import { auswahlFuer, type Kriterium } from './kriterien'

export type Praeferenzen = NonNullable<ProfilDaten['praeferenzen']>
export type Gewicht = Praeferenzen[string]['weight']

/** One wish as it is saved. */
export type Wunsch = Praeferenzen[string] & { key: string }

export interface Spanne {
  von: number
  bis: number
}

export type Wert = string | number | readonly string[] | Spanne | null | undefined

export const GROESSE = { min: 140, max: 210 }

const istSpanne = (wert: Wert): wert is Spanne => typeof wert === 'object' && wert !== null && 'von' in wert

export const alsSpanne = (wert: Wert): Spanne =>
  istSpanne(wert) ? wert : { von: GROESSE.min, bis: GROESSE.max }

const leer = (wert: Wert): boolean =>
  wert === null || wert === undefined || wert === '' || (Array.isArray(wert) && !wert.length)

/** The value as a row shows it. */
export function wertText(kriterium: Kriterium, wert: Wert, katalog: Wunschauswahl): string {
  if (leer(wert)) return ''
  if (istSpanne(wert)) return `${wert.von}–${wert.bis} cm`
  if (kriterium.art === 'skala') return t('js.von_5', '{w} von 5', { w: Number(wert) })
  const texte = new Map(auswahlFuer(kriterium, katalog))
  return [wert]
    .flat()
    .map((eines) => texte.get(String(eines)) ?? name(String(eines)))
    .join(', ')
}

/** What is wished for, out of the record. */
export function wunschwert(key: string, praeferenzen: Praeferenzen): Wert {
  const value = (praeferenzen[key]?.value ?? {}) as { wert?: Wert; km?: number } & Partial<Spanne>
  if (key === 'groesse') return value.von ? { von: value.von, bis: value.bis ?? GROESSE.max } : undefined
  if (key === 'entfernung') return value.km === undefined ? undefined : String(value.km)
  return value.wert
}

/** The change that stores a new wish. One that did not count begins to. */
export function mitWert(key: string, neu: Wert, praeferenzen: Praeferenzen) {
  const { weight = 'egal' } = praeferenzen[key] ?? {}
  const value = key === 'entfernung' ? { km: Number(neu ?? 0) } : istSpanne(neu) ? neu : { wert: neu }
  // An empty list still says that the member has thought about it.
  const zaehlt = Array.isArray(neu) || !leer(neu)
  return { key, value, weight: weight === 'egal' && zaehlt ? ('bevorzugt' as const) : weight }
}

export const mitGewicht = (key: string, weight: Gewicht, praeferenzen: Praeferenzen) => ({
  key,
  value: praeferenzen[key]?.value ?? {},
  weight,
})

export interface Alter {
  juenger: number
  aelter: number
  richtung: 'beides' | 'juenger' | 'aelter' | 'egal'
}

const ALTER: Alter = { juenger: 5, aelter: 10, richtung: 'beides' }

export const alterVon = (praeferenzen: Praeferenzen) => ({
  value: { ...ALTER, ...(praeferenzen.alter?.value as Partial<Alter> | undefined) },
  weight: praeferenzen.alter?.weight ?? ('bevorzugt' as const),
})

export const alterText = ({ juenger, aelter, richtung }: Alter): string =>
  richtung === 'egal'
    ? t('k.egal', 'egal')
    : t('app.jahre_pm', '−{j} / +{a} Jahre', { j: juenger, a: aelter })

/** A protected value, which is always kept as a text. */
export const alsText = (wert: Wert): string =>
  Array.isArray(wert) ? wert.join(', ') : leer(wert) ? '' : String(wert)

export function ausText({ art }: Kriterium, text = ''): Wert {
  if (!text) return art === 'mehrere' ? [] : null
  if (art === 'mehrere') return text.split(', ')
  return art === 'skala' ? Number(text) : text
}
