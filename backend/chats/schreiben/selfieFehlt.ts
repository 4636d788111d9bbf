import { Abweisung } from '../../Abweisung'
import { status } from '../../friends/freundschaft'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import type { Zustand } from '../../zustand'
import type { Chat } from '../typen'

type Wo = Pick<Chat, 'art' | 'leute'>

/** Who has met somebody here writes once a selfie has proven who they are; friends, groups and the team need none. */
export function selfieFehlt(zustand: Zustand, { art, leute }: Wo, { id, konto }: Mitglied): boolean {
  if (konto.selfie_verifiziert || (art !== 'match' && art !== 'raum')) return false
  const wer = leute.find((einer) => einer !== id) ?? ''
  const team = leute.some((einer) => zustand.mitglieder[einer]?.teamrolle !== undefined)
  return !team && status(zustand, id, wer) !== 'freunde'
}

export function selfiePruefen(zustand: Zustand, chat: Wo, ich: Mitglied): void {
  if (!selfieFehlt(zustand, chat, ich)) return
  throw new Abweisung(403, t('chat.erst_verif', 'Schreiben geht erst nach deiner Foto-Verifikation.'))
}
