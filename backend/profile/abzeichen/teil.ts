import { verbunden, verbundene } from '../../friends/verbundene'
import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { nichts } from '../../trennung'
import type { Zustand } from '../../zustand'
import { verdient } from './verdient'

/** By member: when they earned what others could take away again, by leaving or parting. */
const tabellen = tabelle<Record<string, number>>(
  {},
  {
    wessen: { $: 'eigen' },
    vereinen: (bleibt, geht) => void Object.assign(bleibt, { ...geht, ...bleibt }),
  },
)

/** They may not have looked since they earned what goes with the other. */
function festhalten(zustand: Zustand, leute: readonly string[]): void {
  for (const wer of leute) {
    const mitglied = zustand.mitglieder[wer]
    if (mitglied) verdient(zustand, mitglied)
  }
}

export const abzeichen: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'vereint'),
    block(zustand, { wer, mit }) {
      if (verbunden(zustand, wer, mit)) festhalten(zustand, [wer, mit])
    },
    ende: (zustand, { wer, mit }) => festhalten(zustand, [wer, mit]),
    geloescht(zustand, { wer }) {
      const mitglied = zustand.mitglieder[wer]
      if (mitglied) festhalten(zustand, verbundene(zustand, mitglied))
    },
  },
}
