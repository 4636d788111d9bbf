import type { Beilage } from '../../../src/chats/beilage/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { erlebnisBeilage } from '../../experiences/erlebnisBeilage'
import { kontaktBeilage } from '../../friends/kontaktBeilage'
import { liveBeilage } from '../../map/liveBeilage'
import { ortBeilage } from '../../map/ortBeilage'
import { dokumentBeilage } from '../../media/dokumente/dokumentBeilage'
import { stickerBeilage } from '../../media/stickerBeilage'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import type { Chat } from '../typen'
import { timerBeilage } from './timerBeilage'
import { umfrageBeilage } from './umfrageBeilage'

/** A kind of thing that a message can carry beside its text. */
export interface Beilagenart<B extends Beilage = Beilage> {
  /** What a member sends, checked, as it will be kept. Missing where no member sends it by itself. */
  lesen?: (c: Ruf, chat: Chat, gesendet: Record<string, unknown>) => B
  /** As this member sees it right now, where that differs from what is kept. `von` is its author's name here. */
  fuer?: (zustand: Zustand, ich: Mitglied, beilage: B, von: string) => B
  /** What a notification says of it. */
  worte: () => string
  /** What else is kept of it goes with the message. */
  loeschen?: (zustand: Zustand, beilage: B, chat: Chat) => void
}

/** All kinds, by the field `art`. Made when first asked for: they know the chats, which know them. */
const arten = (): { [Art in Beilage['art']]: Beilagenart<Extract<Beilage, { art: Art }>> } => ({
  sticker: stickerBeilage,
  ort: ortBeilage,
  live: liveBeilage,
  umfrage: umfrageBeilage,
  kontakt: kontaktBeilage,
  erlebnis: erlebnisBeilage,
  timer: timerBeilage,
  dokument: dokumentBeilage,
})

const artVon = (art: unknown): Beilagenart | undefined => eintrag(arten(), art) as Beilagenart | undefined

/** Among many strangers in a room nobody is passed on, nor does anybody tell for hours where they are. */
const NUR: Partial<Record<Chat['art'], string[]>> = {
  thema: ['sticker', 'ort', 'umfrage'],
  event: ['sticker'],
}

export function beilageLesen(c: Ruf, chat: Chat, gesendet: Record<string, unknown>): Beilage {
  const art = artVon(gesendet.art)
  if (!art?.lesen || NUR[chat.art]?.includes(String(gesendet.art)) === false) {
    throw new Abweisung(400, t('abw.beilage', 'Das geht in diesem Chat nicht.'))
  }
  return art.lesen(c, chat, gesendet)
}

export const beilageFuer = (zustand: Zustand, ich: Mitglied, beilage: Beilage, von: string): Beilage =>
  artVon(beilage.art)?.fuer?.(zustand, ich, beilage, von) ?? beilage

export const beilageInWorten = ({ art }: Beilage): string => artVon(art)?.worte() ?? ''

export const beilageLoeschen = (zustand: Zustand, beilage: Beilage, chat: Chat): void =>
  artVon(beilage.art)?.loeschen?.(zustand, beilage, chat)
