import type { Uebersetzung } from '../de'

export const intim: Uebersetzung['intim'] = {
  sicher_text:
    'Spreek eerst af op een openbare plek. Vertel een vriendin of vriend waar je bent — «Afspraak delen» helpt. Een ja geldt alleen voor nu en kan altijd worden teruggenomen. Aanbiedingen voor geld, cadeaus of escort zijn verboden: meld ze alsjeblieft.',
}
