import type { HeuteWahl } from '../../src/discover/typen'
import { HEUTE } from '../../src/texts/kennungen/heute'
import { beobachten } from '../pimo/lernen/gelerntes'
import { meinProfil } from '../profile/meinProfil'
import { tagUm } from '../tage'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { deckVon } from './deck'

const MOEGLICH = Object.keys(HEUTE)

/** What the member feels like today. */
export const heute = modul()

heute.get('/me/heute', (c) => c.json(stand(c.get('zustand'), c.get('ich').id)))

heute.put('/me/heute', async (c) => {
  const { wahl } = await koerper<{ wahl: string[] }>(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const vorher = heuteGewaehlt(zustand, ich)
  const neu = Array.isArray(wahl) ? MOEGLICH.filter((eines) => wahl.includes(eines)) : []
  deckVon(zustand, ich).heute = { tag: tagUm(), wahl: neu }
  const dazu = neu.filter((eines) => !vorher.includes(eines))
  beobachten(zustand, ich, dazu, 1)
  return c.json(stand(zustand, ich))
})

export function heuteGewaehlt(zustand: Zustand, ich: string): string[] {
  const { tag, wahl } = deckVon(zustand, ich).heute
  return tag === tagUm() ? wahl : []
}

const stand = (zustand: Zustand, ich: string): HeuteWahl => ({
  optionen: Object.entries(HEUTE).map(([id, emoji]) => ({ id, emoji })),
  wahl: heuteGewaehlt(zustand, ich),
  vorschlag: meinProfil(zustand, ich).angaben.erleben?.find((eines) => MOEGLICH.includes(eines)),
})

/** Whether a person wants some of what the member feels like today. */
export function passtHeute(zustand: Zustand, ich: string, wer: string): boolean {
  const wahl = heuteGewaehlt(zustand, ich)
  return (
    !wahl.length || Boolean(meinProfil(zustand, wer).angaben.erleben?.some((eines) => wahl.includes(eines)))
  )
}
