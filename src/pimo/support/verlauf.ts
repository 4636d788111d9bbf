import type { Supportantwort, Supporteintrag, Supportverlauf } from './typen'

/** The talk with a question and its answer at its end, as the back end keeps them. */
export const mitAntwort = (
  bisher: Supportverlauf,
  frage: string,
  antwort: Supportantwort,
): Supportverlauf => ({
  ...bisher,
  verlauf: [...bisher.verlauf, { rolle: 'du', text: frage }, alsEintrag(frage, antwort)],
})

function alsEintrag(
  frage: string,
  { antwort, aktion, mensch, zeige, thema, plan }: Supportantwort,
): Supporteintrag {
  return {
    ...{ rolle: 'pimo', text: antwort, zeige, thema },
    aktion: aktion || (mensch ? 'mensch' : ''),
    ...(plan ? { plan: plan.plan_id } : { frage }),
  }
}

/** Once one thing is done, no answer offers any more; Pimo may have a word to say about it. */
export const nachAktion = (bisher: Supportverlauf, text?: string): Supportverlauf => ({
  ...bisher,
  verlauf: [
    ...bisher.verlauf.map((eintrag) => ({ ...eintrag, aktion: '' })),
    ...(text ? [{ rolle: 'pimo' as const, text }] : []),
  ],
})

export const alsGemeldet = (bisher: Supportverlauf, gemeldet: Supporteintrag): Supportverlauf => ({
  ...bisher,
  verlauf: bisher.verlauf.map((eintrag) => (eintrag === gemeldet ? { ...eintrag, gemeldet: true } : eintrag)),
})
