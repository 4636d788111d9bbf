import { gruppenListe } from '../../../src/profile/felder/feldwert'
import type { SkalaKey } from '../../../src/profile/typen'
import { hatProfil } from '../../../src/shell/konto/hatProfil'
import { geht } from '../../friends/zeigen'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { type Aufenthalt, aufenthalt } from '../../map/ort'
import { alterVon } from '../../mitglieder/alter'
import { jeMitglied } from '../../mitglieder/jeMitglied'
import { freigegebeneFotos } from '../../profile/hauptfoto'
import { landBei } from '../../profile/ort/orte'
import type { MeinProfil } from '../../profile/typen'
import { suchtLiebe } from '../../rooms/liebe'
import { type Wunsch, wuenscheVon } from './wuensche'

/** What is compared of two members. */
export interface Mensch {
  id: string
  angaben: NurLesbar<MeinProfil['angaben']>
  /** Looks for love. */
  daten: boolean
  geschlecht: string
  alter: number
  /** Has shown the service a face that belongs to the name, and stays with us. */
  gesicht: boolean
  /** Others may see a photo. */
  foto: boolean
  wo?: Aufenthalt
  /** The country they are in: on a trip, the one it led to. */
  land?: string
  /** Whom they have named for love, and for everything else. */
  seeking: readonly string[]
  nur_mit: readonly string[]
  wuensche: readonly Wunsch[]
  /** From 1 to 5 on each scale, 0 where nothing is told. */
  wesen: readonly number[]
}

const SKALEN: readonly SkalaKey[] = [
  'introvertiert_extrovertiert',
  'spontan_planend',
  'ruhig_lebhaft',
  'humor',
  'romantik',
  'direkt',
  'naehe',
  'freiraum',
]

export const mensch = jeMitglied((eigenes, id): Mensch => {
  const { geschlecht = '', geburtsdatum = '', konto } = nurLesen(eigenes.mitglieder)[id] ?? {}
  const wo = aufenthalt(eigenes, id)
  const { angaben = {}, praeferenzen = {} } = nurLesen(eigenes.profile)[id] ?? {}
  return {
    id,
    geschlecht,
    alter: alterVon(geburtsdatum),
    angaben,
    gesicht: Boolean(konto?.selfie_verifiziert) && hatProfil(konto) && !geht(eigenes, id),
    foto: freigegebeneFotos(eigenes, id).length > 0,
    wo,
    land: wo?.reise ? landBei(wo.punkt) : konto?.country,
    wuensche: wuenscheVon(praeferenzen),
    wesen: SKALEN.map((skala) => angaben.personality?.[skala] ?? 0),
    daten: suchtLiebe(eigenes, id),
    seeking: gruppenListe(angaben.seeking),
    nur_mit: gruppenListe(angaben.nur_mit),
  }
})

/** Both look for love: then their wishes for a partner count. */
export const beideDaten = (a: Mensch, b: Mensch): boolean => a.daten && b.daten
