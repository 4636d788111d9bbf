import { nurLesen } from '../lager/beobachten'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { entfallen } from './anfragen'
import { kannStornieren, stornieren } from './buchen'
import { ortstag } from './ortszeit'
import { eigeneAnfragen, eigeneBuchungen } from './zugehoerig'

/** Whoever leaves us can't keep an appointment: its places are free for others, and the business knows. */
export function partnerFaellig(zustand: Zustand): void {
  for (const { id, konto } of Object.values(nurLesen(zustand.mitglieder))) {
    if (konto.deletion_at) allesAbsagen(zustand, id)
  }
}

function allesAbsagen(zustand: Zustand, wer: string): void {
  const { buchungen, anfragen, betriebe } = zustand.partner
  for (const [id, eine] of eigeneBuchungen(buchungen, wer)) {
    if (kannStornieren(eine, wer)) stornieren(zustand, wer, id)
  }
  for (const [id, { status, datum, betrieb }] of eigeneAnfragen(anfragen, wer)) {
    const kommt = datum >= ortstag(jetzt(), betriebe[betrieb]?.zone ?? 'UTC')
    const anfrage = anfragen[id]
    if (anfrage && kommt && (status === 'offen' || status === 'angenommen')) entfallen(zustand, anfrage)
  }
}
