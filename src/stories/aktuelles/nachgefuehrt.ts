import type { Statusmodus } from '../typen'

export interface Statuswahl {
  modus: Statusmodus
  ausser: readonly string[]
  nur: readonly string[]
}

/**
 * What the member has changed since `vorher`, made in what holds by now: another device may have kept somebody out
 * meanwhile.
 */
export function nachgefuehrt(vorher: Statuswahl, neu: Statuswahl, jetzt: Statuswahl): Statuswahl {
  const liste = (welche: 'ausser' | 'nur') => [
    ...jetzt[welche].filter((wer) => neu[welche].includes(wer) || !vorher[welche].includes(wer)),
    ...neu[welche].filter((wer) => !vorher[welche].includes(wer) && !jetzt[welche].includes(wer)),
  ]
  const modus = neu.modus === vorher.modus ? jetzt.modus : neu.modus
  return { modus, ausser: liste('ausser'), nur: liste('nur') }
}
