import { Abweisung } from '../Abweisung'
import { kommtNicht } from '../auth/abschied/absage'
import { laeuft } from '../experiences/sichtbar'
import { nurLesen } from '../lager/beobachten'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import { entfallen, stehtAus, terminVon } from './anfragen'
import { freigeben, kommtNoch } from './buchen'
import type { Anfrage, Buchung } from './typen'
import { eigeneAnfragen, eigeneBuchungen, gruppenanfragen, gruppenbuchungen } from './zugehoerig'

/** So much that is still to come a member may have at one business, whatever its size: nobody books it out alone. */
const JE_BETRIEB = 5

export function nochEinePruefen(zustand: Zustand, wer: string, betrieb: string): void {
  const dort = eigeneOffene(zustand, wer).filter(({ eine }) => eine.betrieb === betrieb)
  if (dort.length < JE_BETRIEB) return
  throw new Abweisung(
    409,
    t(
      'abw.reserviert_voll',
      'Hier hast du schon {n} Reservierungen und Anfragen vor dir. Sag zuerst eine ab, die du nicht brauchst.',
      { n: JE_BETRIEB },
    ),
  )
}

/** What the member has reserved, and is still to come. */
export const eigeneOffene = (zustand: Zustand, wer: string) =>
  offene(zustand, eigeneBuchungen, eigeneAnfragen, wer)

/** The group does not come: what it has reserved is free for others. */
export function fuerGruppeAufgeben(zustand: Zustand, erlebnis: string): void {
  for (const vorgang of offene(zustand, gruppenbuchungen, gruppenanfragen, erlebnis)) vorgang.aufgeben()
}

/** What somebody who leaves us has reserved for others is its host's from now on. */
export function fuerMitgliedAufgeben(zustand: Zustand, wer: string): void {
  for (const { eine, wann, aufgeben } of eigeneOffene(zustand, wer)) {
    if (!kommtNicht(zustand, wer, wann)) continue
    const erlebnis = nurLesen(zustand.experiences.erlebnisse)[eine.erlebnis ?? '']
    const { gastgeber = wer } = erlebnis && laeuft(erlebnis) ? erlebnis : {}
    if (gastgeber !== wer && zustand.mitglieder[gastgeber]) eine.von = gastgeber
    else aufgeben()
  }
}

/** All that is still to come, each with how to give it back. */
function offene(
  zustand: Zustand,
  jeBuchung: typeof eigeneBuchungen,
  jeAnfrage: typeof eigeneAnfragen,
  was: string,
): { eine: Buchung | Anfrage; wann: number; aufgeben: () => void }[] {
  const { buchungen, anfragen } = zustand.partner
  return [
    ...jeBuchung(buchungen, was).flatMap(([id, gelesen]) => {
      const eine = kommtNoch(gelesen) && buchungen[id]
      return eine ? [{ eine, wann: eine.start, aufgeben: () => freigeben(zustand, eine) }] : []
    }),
    ...jeAnfrage(anfragen, was).flatMap(([id, gelesen]) => {
      const eine = stehtAus(zustand, gelesen) && anfragen[id]
      const wann = terminVon(zustand, gelesen)
      return eine ? [{ eine, wann, aufgeben: () => entfallen(zustand, eine) }] : []
    }),
  ]
}
