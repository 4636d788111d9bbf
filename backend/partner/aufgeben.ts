import type { Link } from '../../src/shell/wege/zielInApp'
import { Abweisung } from '../Abweisung'
import { kommtNicht } from '../auth/abschied/absage'
import { nurLesen } from '../lager/beobachten'
import { mitteilen } from '../mitteilungen/mitteilen'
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

/** The same of who leaves us. */
export function fuerMitgliedAufgeben(zustand: Zustand, wer: string): void {
  for (const { wann, aufgeben } of eigeneOffene(zustand, wer)) {
    if (kommtNicht(zustand, wer, wann)) aufgeben()
  }
}

/** What somebody has reserved for others and no longer takes part in is its host's from now on, who hears so. */
export function demGastgeberGeben(zustand: Zustand, wer: string, erlebnis = ''): void {
  const { gastgeber } = nurLesen(zustand.experiences.erlebnisse)[erlebnis] ?? {}
  for (const { eine, wann: beginnt } of eigeneOffene(zustand, wer)) {
    if (!gastgeber || eine.erlebnis !== erlebnis) continue
    eine.von = gastgeber
    const { name: betrieb = '' } = zustand.partner.betriebe[eine.betrieb] ?? {}
    const ziel: Link = `/erlebnis?id=${erlebnis}`
    mitteilen(zustand, gastgeber, { art: 'buchung.antwort', ziel, beginnt }, () =>
      t('push.tisch_deiner', 'Die Reservierung bei {betrieb} läuft jetzt auf dich.', { betrieb }),
    )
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
