import { gruppenListe } from '../../src/profile/felder/feldwert'
import { blockiert, zuZweit } from '../chats/chat'
import { freundeVon } from '../friends/freundschaft'
import { nurLesen } from '../lager/beobachten'
import { aufenthalt, distanz } from '../map/ort'
import type { Zustand } from '../zustand'
import { beideDaten, type Mensch, mensch } from './passung/mensch'
import { type Passung, passung } from './passung/passung'

export interface Kandidat extends Passung {
  id: string
  km: number | null
}

const GRUPPE: Record<string, string> = { frau: 'frauen', mann: 'maenner', divers: 'divers' }

/** Whom a member looks for: for love, and for everything else. */
function sucht(ich: Mensch, wer: Mensch): boolean {
  const gruppen = gruppenListe(beideDaten(ich, wer) ? ich.angaben.seeking : ich.angaben.nur_mit)
  const seine = GRUPPE[wer.geschlecht]
  return seine ? gruppen.includes(seine) : gruppen.length === Object.keys(GRUPPE).length
}

/** Who can be shown to strangers at all, the one who looks apart. */
export function zeigbar(zustand: Zustand, ich: string, wer: string): boolean {
  const konto = nurLesen(zustand.mitglieder)[wer]?.konto
  return (
    wer !== ich &&
    konto?.sichtbarkeit === 'oeffentlich' &&
    !konto.nur_chat &&
    !konto.nur_promoter &&
    !konto.deletion_at &&
    Boolean(nurLesen(zustand.profile)[wer]?.fotos.some(({ status }) => status === 'approved')) &&
    !blockiert(zustand, ich, wer)
  )
}

/** Whom the member has met already: they write to each other, or are friends. */
export function bekannte(zustand: Zustand, ich: string): Set<string> {
  const chats = Object.values(nurLesen(zustand.chats.chats)).filter(
    (chat) => zuZweit(chat) && chat.leute.includes(ich),
  )
  return new Set([...chats.flatMap(({ leute }) => leute), ...freundeVon(zustand, ich)])
}

/** Everybody who fits the member, and whom the member fits: the best first, and always in the same order. */
export function kandidaten(zustand: Zustand, ich: string): Kandidat[] {
  const schon = bekannte(zustand, ich)
  const ichSelbst = mensch(zustand, ich)
  const hier = aufenthalt(zustand, ich)
  const land = zustand.mitglieder[ich]?.konto.country
  return Object.keys(nurLesen(zustand.mitglieder))
    .filter((wer) => !schon.has(wer) && zeigbar(zustand, ich, wer))
    .flatMap((id) => {
      const wer = mensch(zustand, id)
      if (!sucht(ichSelbst, wer) || !sucht(wer, ichSelbst)) return []
      const km = distanz(hier, aufenthalt(zustand, id))
      const nah = hier?.km
        ? km !== null && km <= hier.km
        : nurLesen(zustand.mitglieder)[id]?.konto.country === land
      const passt = nah && passung(ichSelbst, wer, km)
      return passt ? [{ id, km, ...passt }] : []
    })
    .sort((a, b) => b.score - a.score || vergleich(a.id, b.id))
}

export const vergleich = (a: string, b: string): number => Number(a > b) - Number(a < b)
