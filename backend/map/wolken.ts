import type { Wolke } from '../../src/map/typen'
import { hatNummer } from '../auth/codeAnMich'
import { verstecktVor } from '../friends/zeigen'
import { nurLesen } from '../lager/beobachten'
import { tagUm } from '../tage'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

const STUNDE_MS = 3600_000

/** The squares in which people are counted, in degrees: about five kilometres. */
const ZELLE = 0.05

/** How many make a cloud, and from how many on it grows. */
const STUFEN = [3, 5, 10, 20]

/** In so many other squares a day somebody still counts. */
const WECHSEL_MAX = 3

/**
 * "Wo ist was los?". Only those count who can't be made up, who show themselves to all their friends, and who are not in
 * one place after the other: nobody can put two people of their own beside a third, town after town, until a cloud gives
 * that one away. The picture is taken once an hour, the same for all, but that nobody is in the one they get.
 */
export function wolken(zustand: Zustand, fuer: string): Wolke[] {
  const freigaben = nurLesen(zustand.map.freigaben)
  const zellen: Record<string, number> = {}
  for (const [wer, { zelle, wechsel }] of Object.entries(nurLesen(bild(zustand)))) {
    // Whoever stops showing themselves is out at once.
    const da = zelle && freigaben[wer]?.modus === 'alle'
    if (da && wer !== fuer && wechsel <= WECHSEL_MAX) zellen[zelle] = (zellen[zelle] ?? 0) + 1
  }
  return Object.entries(zellen).flatMap(([name, n]) => {
    const stufe = STUFEN.filter((ab) => n >= ab).length
    const [lat = 0, lon = 0] = name.split(' ').map((n) => Number(((Number(n) + 0.5) * ZELLE).toFixed(3)))
    return stufe ? [{ lat, lon, stufe }] : []
  })
}

/** This hour's. */
function bild(zustand: Zustand): Zustand['map']['gezaehlt'] {
  const { map } = zustand
  const stunde = Math.floor(jetzt() / STUNDE_MS)
  if (map.bildVon === stunde) return map.gezaehlt
  const heute = tagUm(map.bildVon * STUNDE_MS) === tagUm()
  const vorher = { ...nurLesen(map.gezaehlt) }
  map.bildVon = stunde
  for (const wer of new Set([...Object.keys(vorher), ...Object.keys(nurLesen(map.freigaben))])) {
    const bisher = vorher[wer] ?? { zelle: '', wechsel: 0 }
    const neue = zelleVon(zustand, wer)
    const wechsel = (heute ? bisher.wechsel : 0) + Number(neue !== '' && neue !== bisher.zelle)
    if (neue || wechsel) map.gezaehlt[wer] = { zelle: neue, wechsel }
    else delete map.gezaehlt[wer]
  }
  return map.gezaehlt
}

/** Where the member counts; empty when they don't. */
function zelleVon(zustand: Zustand, wer: string): string {
  const { modus, ort } = nurLesen(zustand.map.freigaben)[wer] ?? {}
  const mitglied = nurLesen(zustand.mitglieder)[wer]
  if (modus !== 'alle' || !ort || !mitglied) return ''
  // An account costs nothing; a number and a face that belongs to the photos do.
  const echt = hatNummer(mitglied) && mitglied.konto.selfie_verifiziert
  return echt && !verstecktVor(zustand, wer) ? `${zelle(ort.lat)} ${zelle(ort.lon)}` : ''
}

/** Places have two digits: without the rounding first, some would fall on the wrong side of an edge. */
const zelle = (grad: number): number => Math.floor(Math.round(grad * 100) / (ZELLE * 100))
