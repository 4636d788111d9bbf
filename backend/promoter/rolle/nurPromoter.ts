import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'
import { istPromoter } from './stand'

/** Ends the call of who is not under contract. */
export function nurPromoter(zustand: Zustand, wer: string): void {
  if (istPromoter(zustand, wer)) return
  throw new Abweisung(403, t('abw.nur_promoter', 'Das ist für Promoter mit angenommenem Antrag.'))
}
