import { randomInt } from 'node:crypto'
import { LEER } from '../../backend/experiences/leer'
import { finden } from '../../backend/finden'
import { gegeben } from '../../backend/gegeben'
import type { Lager } from '../../backend/lager/lager'
import { REGIONSORTE } from '../../backend/map/regionsorte'
import { THEMENTABELLE } from '../../backend/rooms/themen'
import { jetzt } from '../../backend/uhr'

const STUNDE = 3600_000

const einer = <T>(aus: readonly T[]): T => aus[randomInt(aus.length)] as T
const einige = <T>(aus: readonly T[], n: number): T[] => [
  ...new Set(Array.from({ length: n }, () => einer(aus))),
]

const INTERESSEN = ['wandern', 'kochen', 'konzerte', 'lesen', 'velo', 'schwimmen', 'reisen', 'kino', 'yoga']
const SKALEN = ['introvertiert_extrovertiert', 'spontan_planend', 'ruhig_lebhaft', 'humor', 'romantik']

/** Members all over the country who have told as much of themselves as most do. */
export function bevoelkern({ zustand, beginnen }: Lager, anzahl: number): void {
  const { mitglied, gespraech } = gegeben(zustand)
  const namen = Array.from({ length: anzahl }, (_, i) => `m${i}`)
  const themen = Object.keys(THEMENTABELLE)
  const regionen = Object.entries(REGIONSORTE).slice(0, 26)
  namen.forEach((wer, i) => {
    const geschlecht = i % 2 ? 'mann' : 'frau'
    mitglied(wer, { geschlecht, geburtsdatum: `${1965 + (i % 40)}-05-0${1 + (i % 9)}` })
    const [region, { lat, lon }] = einer(regionen)
    const profil = finden(zustand.profile, wer)
    const wo = { lat: lat + Math.random() / 5, lon: lon + Math.random() / 5 }
    profil.standort = { radius_km: einer([0, 0, 25, 50, 100]), wo }
    profil.fotos = [{ id: `f${i}`, datei: `f${i}.jpg`, status: 'approved' }]
    profil.praeferenzen = { rauchen: { value: { wert: 'nein' }, weight: einer(['muss', 'bevorzugt']) } }
    profil.angaben = {
      region,
      read_receipts: true,
      onboarding_step: 18,
      erleben: einige(['dating', 'sport', 'reisen', 'kultur'], 3),
      interests: einige(INTERESSEN, 5),
      zeiten: einige(['werktags_abends', 'wochenende'], 2),
      goal: einer(['langfristig', 'offen', 'feste_beziehung']),
      smoking: einer(['nein', 'gelegentlich']),
      languages: einige(['de', 'fr', 'it', 'en'], 2),
      personality: Object.fromEntries(SKALEN.map((skala) => [skala, 1 + randomInt(5)])),
      tiefer: { tempo: { w: einer(['langsam', 'schnell']) } },
    }
    zustand.rooms.themen[wer] = Object.fromEntries(einige(themen, 3).map((raum) => [raum, { seit: jetzt() }]))
    if (i % 3) return
    const ort = { ...wo, um: jetzt() }
    const auswahl: string[] = []
    zustand.map.freigaben[wer] = { modus: 'alle', auswahl, bewegung: false, einwilligung: jetzt(), ort }
  })
  const saetze = Array.from({ length: 16 }, (_, i) => `Am Samstag gehen wir an den See, zum ${i}. Mal.`)
  namen.forEach((wer, i) => {
    for (const [j, freund] of einige(namen, 2).entries()) {
      if (freund === wer) continue
      const seit = jetzt()
      zustand.friends.freundschaften[`${i}-${j}`] = { von: wer, an: freund, gefragt: seit, seit, eng: [] }
      if (!j) gespraech([wer, freund], ...saetze)
    }
    zustand.discover.antworten[wer] = Object.fromEntries(
      einige(namen, 20).map((wen) => [wen, { art: einer(['ja', 'nein'] as const), wann: jetzt() }]),
    )
    if (i % 20) return
    const start = jetzt() + randomInt(100) * STUNDE
    const leute = einige(namen, 8).map((wen) => [wen, { stand: 'dabei', zeigen: true }] as const)
    zustand.experiences.erlebnisse[`e${i}`] = {
      ...{ ...structuredClone(LEER), titel: 'An den See', raum: 'wandern', gastgeber: wer, seit: jetzt() },
      ...{ start, ende: start + STUNDE, leute: Object.fromEntries(leute), punkt: [47, 8] },
    }
  })
  // As after a start: the back end reads everything from its store.
  beginnen()()
}
