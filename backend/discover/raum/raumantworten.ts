import type { Vorschlag } from '../../../src/discover/typen'
import { RAUMFRAGEN } from '../../../src/texts/kennungen/raumfragen'
import type { Lager } from '../../lager/lager'
import { raeumeVon } from '../../rooms/angekreuzt'
import { antwortenVon } from '../../rooms/antworten'
import { themaVon } from '../../rooms/themen'

/** Told to those alone with whom they are connected. */
const ERST_VERBUNDEN = 'nach_match'

/**
 * What a person has told in the rooms that the two share, and shows on their card. What is protected shows in its own
 * room alone.
 */
export function raumantworten(
  lager: Lager,
  ich: string,
  wer: string,
  hier?: string,
): Vorschlag['raum_antworten'] {
  const meine = raeumeVon(lager.zustand, ich)
  return raeumeVon(lager.zustand, wer)
    .filter((raum) => meine.includes(raum) && (raum === hier || !themaVon(raum)?.schutz))
    .flatMap((raum) => {
      const alle = antwortenVon(lager, wer, raum)
      if (alle.launch_vertraulich?.w === ERST_VERBUNDEN) return []
      const gezeigte = Object.entries(alle).flatMap(([frage, { w, t, s }]) =>
        s === 'profil' ? [{ frage, liste: listeVon(frage), w, t }] : [],
      )
      return gezeigte.length ? [{ raum, antworten: gezeigte }] : []
    })
}

function listeVon(frage: string): string | undefined {
  const { liste } = (RAUMFRAGEN as Record<string, { liste?: string }>)[frage] ?? {}
  return liste
}

/** So many points of fit are the most that answers bring or take. */
const PUNKTE = 10

/**
 * Moves people up or down by what they have told in a room, or without one in all open rooms that the two share. It
 * stays out of the score, from which anybody could read an answer by trying out their own.
 */
export function nachAntworten(lager: Lager, ich: string, hier?: string): (wer: string) => number {
  const meine = raeumeVon(lager.zustand, ich)
    .filter((raum) => (hier ? raum === hier : !themaVon(raum)?.schutz))
    .map((raum) => ({ raum, gesagt: antwortenVon(lager, ich, raum) }))
    .filter(({ gesagt }) => Object.keys(gesagt).length)
  return (wer) => {
    const seine = meine.length ? raeumeVon(lager.zustand, wer) : []
    const naehen = meine
      .filter(({ raum }) => seine.includes(raum))
      .flatMap(({ raum, gesagt }) => {
        const dort = antwortenVon(lager, wer, raum)
        return Object.entries(gesagt).flatMap(([frage, { w }]) => naehe(w, dort[frage]?.w) ?? [])
      })
    if (!naehen.length) return 0
    return PUNKTE * ((2 * naehen.reduce((summe, eine) => summe + eine, 0)) / naehen.length - 1)
  }
}

/** From 0 to 1, by how much of the shorter answer is in the other too. */
function naehe(a: string | string[] = [], b: string | string[] = []): number | undefined {
  const [hier, dort] = [[a].flat(), [b].flat()]
  const kurz = Math.min(hier.length, dort.length)
  return kurz ? hier.filter((eines) => dort.includes(eines)).length / kurz : undefined
}
