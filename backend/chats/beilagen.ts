import type { Beilage } from '../../src/chats/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { stickerBeilage } from '../media/stickerBeilage'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import type { Zustand } from '../zustand'

/** A kind of thing that a message can carry beside its text. */
export interface Beilagenart<B extends Beilage = Beilage> {
  /** What a member sends, checked, as it will be kept. */
  lesen: (zustand: Zustand, ich: Mitglied, gesendet: Record<string, unknown>) => B
  /** What a notification says of it. */
  worte: () => string
}

/** All kinds, by the field `art`. */
const ARTEN: { [Art in Beilage['art']]: Beilagenart<Extract<Beilage, { art: Art }>> } = {
  sticker: stickerBeilage,
}

export function beilageLesen(zustand: Zustand, ich: Mitglied, gesendet: Record<string, unknown>): Beilage {
  const art: Beilagenart | undefined = eintrag(ARTEN, gesendet.art)
  if (!art) throw new Abweisung(400, t('abw.beilage', 'Das geht in diesem Chat nicht.'))
  return art.lesen(zustand, ich, gesendet)
}

export const beilageInWorten = ({ art }: Beilage): string => ARTEN[art].worte()
