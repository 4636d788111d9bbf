import { eintrag } from '../../src/shell/eintrag'
import type { Link } from '../../src/shell/wege/zielInApp'
import { senden } from '../auth/ausgang'
import { alleDabei } from '../experiences/eventchat'
import { nurLesen } from '../lager/beobachten'
import { mitteilen } from '../mitteilungen/mitteilen'
import { inSprache } from '../texte'
import type { Zustand } from '../zustand'
import { inSpracheVon } from './portal/zugang'
import type { Anfrage, Buchung } from './typen'

/**
 * The guest hears of it in the app and by mail; for an experience all others who take part hear it too. Whoever has done
 * it themselves, `ausser`, knows.
 */
export function demGast(
  zustand: Zustand,
  { von, betrieb, erlebnis }: Pick<Anfrage | Buchung, 'von' | 'betrieb' | 'erlebnis'>,
  worte: (name: string) => string,
  { beginnt, ausser }: { beginnt?: number; ausser?: string } = {},
): void {
  const { name = '' } = zustand.partner.betriebe[betrieb] ?? {}
  const eines = eintrag(nurLesen(zustand.experiences.erlebnisse), erlebnis)
  const ziel: Link = eines ? `/erlebnis?id=${erlebnis}` : `/partner/${betrieb}/karte`
  for (const wer of new Set([von, ...(eines ? alleDabei(zustand, eines) : [])])) {
    if (wer !== ausser) mitteilen(zustand, wer, { art: 'buchung.antwort', ziel, beginnt }, () => worte(name))
  }
  if (von === ausser) return
  const { email, language } = zustand.mitglieder[von]?.konto ?? {}
  if (email) senden(zustand, { an: email, kanal: 'email', text: inSprache(language, () => worte(name)) })
}

/** The business gets a mail, which names nobody: who it is stands in its portal. */
export function demBetrieb(zustand: Zustand, betrieb: string, worte: () => string): void {
  const an = zustand.partner.betriebe[betrieb]?.email
  if (an) senden(zustand, { an, kanal: 'email', text: inSpracheVon(zustand, an, worte) })
}
