import { LEER } from '../../backend/experiences/leer'
import { finden } from '../../backend/finden'
import { gegeben } from '../../backend/gegeben'
import type { Lager } from '../../backend/lager/lager'
import { REGIONSORTE } from '../../backend/map/regionsorte'
import { THEMENTABELLE } from '../../backend/rooms/themen'
import { demofotos } from '../../backend/saat/demofotos'
import { jetzt } from '../../backend/uhr'
import type { Zustand } from '../../backend/zustand'

const STUNDE = 3600_000

// The same in each run.
let stand = 7
const zufall = (unter: number): number => {
  stand = (stand * 48_271) % 2_147_483_647
  return stand % unter
}
const eines = <T>(aus: readonly T[]): T => aus[zufall(aus.length)] as T
const einige = <T>(aus: readonly T[], n: number): T[] => [
  ...new Set(Array.from({ length: n }, () => eines(aus))),
]

const INTERESSEN = ['wandern', 'kochen', 'konzerte', 'lesen', 'velo', 'schwimmen', 'reisen', 'kino', 'yoga']
const SKALEN = ['introvertiert_extrovertiert', 'spontan_planend', 'ruhig_lebhaft', 'humor', 'romantik']
const THEMEN = Object.keys(THEMENTABELLE)
const KANTONE = Object.entries(REGIONSORTE).slice(0, 26)

/**
 * So many members, "m0" and on, all over the country, with friends, words, answers and plans. The first looks for anybody
 * anywhere.
 */
export function bevoelkern({ zustand, beginnen }: Lager, anzahl: number): void {
  const alle = Array.from({ length: anzahl }, (_, i) => `m${i}`)
  const { mitglied, gespraech } = gegeben(zustand)
  const worte = Array.from({ length: 16 }, (_, i) => `Am Samstag gehen wir an den See, zum ${i}. Mal.`)
  for (const [i, wer] of alle.entries()) {
    mitglied(wer, { geschlecht: i % 2 ? 'mann' : 'frau', geburtsdatum: `${1965 + (i % 40)}-05-05` })
    erzaehlen(zustand, wer, i)
  }
  for (const [i, wer] of alle.entries()) {
    const andere = einige(alle, 25).filter((einer) => einer !== wer)
    for (const an of andere.slice(0, 2)) {
      const seit = jetzt()
      zustand.friends.freundschaften[`${wer}-${an}`] = { von: wer, an, gefragt: seit, seit, eng: [] }
    }
    gespraech([wer, ...andere.slice(0, 1)], ...worte)
    const antworten = andere.slice(5).map((wen, j) => [wen, { art: j % 2 ? 'ja' : 'nein', wann: jetzt() }])
    zustand.discover.antworten[wer] = Object.fromEntries(antworten)
    if (i % 20 === 0) planen(zustand, wer, andere.slice(0, 8))
  }
  beginnen()()
}

function erzaehlen(zustand: Zustand, wer: string, i: number): void {
  const [region, { lat, lon }] = eines(KANTONE)
  const wo = { lat: lat + zufall(20) / 100, lon: lon + zufall(20) / 100 }
  Object.assign(finden(zustand.profile, wer), {
    standort: { radius_km: i ? eines([0, 0, 25, 50, 100]) : 0, wo },
    fotos: demofotos(0),
    praeferenzen: { rauchen: { value: { wert: 'nein' }, weight: i % 2 ? 'muss' : 'bevorzugt' } },
    angaben: {
      region,
      read_receipts: true,
      onboarding_step: 18,
      erleben: einige(['dating', 'sport', 'reisen', 'kultur'], 3),
      interests: einige(INTERESSEN, 5),
      zeiten: einige(['werktags_abends', 'wochenende'], 2),
      goal: eines(['langfristig', 'offen', 'feste_beziehung']),
      smoking: eines(['nein', 'gelegentlich']),
      personality: Object.fromEntries(SKALEN.map((skala) => [skala, 1 + zufall(5)])),
      tiefer: { tempo: { w: eines(['langsam', 'schnell']) } },
    },
  })
  zustand.rooms.themen[wer] = Object.fromEntries(einige(THEMEN, 3).map((raum) => [raum, { seit: jetzt() }]))
  if (i % 3) return
  const teilt = { modus: 'alle', auswahl: [], bewegung: false, einwilligung: jetzt() } as const
  zustand.map.freigaben[wer] = { ...structuredClone(teilt), auswahl: [], ort: { ...wo, um: jetzt() } }
}

/** Something within the next days, of which there will be photos. */
function planen(zustand: Zustand, gastgeber: string, leute: readonly string[]): void {
  const start = jetzt() + (1 + zufall(100)) * STUNDE
  const dabei = leute.map((wer) => [wer, { stand: 'dabei', zeigen: true } as const])
  zustand.experiences.erlebnisse[`e-${gastgeber}`] = {
    ...{ ...structuredClone(LEER), titel: 'An den See', raum: 'wandern', gastgeber, seit: jetzt() },
    ...{ start, ende: start + STUNDE, leute: Object.fromEntries(dabei), punkt: [47, 8], plaetze: 20 },
  }
  for (const von of leute) {
    const foto = { erlebnis: `e-${gastgeber}`, von, at: jetzt(), dateien: {}, verborgen: {} }
    zustand.album.fotos[`${gastgeber}-${von}`] = foto
  }
}
