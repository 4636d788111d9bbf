import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import type { NurLesbar } from '../../lager/beobachten'
import { rolleVon, rundeVon } from '../../rooms/runden/runde'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { Chat } from '../typen'

/** Until when a moderator has silenced somebody here. It lasts also for whoever leaves and comes back. */
export function stummBis({ verstummt = {} }: NurLesbar<Chat>, wer: string): number | undefined {
  const bis = eintrag(verstummt, wer) ?? 0
  return bis > jetzt() ? bis : undefined
}

/** Why a member of a chat of several may read there and not write. */
export function schreibsperre(
  zustand: Zustand,
  chat: NurLesbar<Chat>,
  wer: string,
): keyof typeof WARUM | undefined {
  if (stummBis(chat, wer)) return 'stumm'
  if (chat.art !== 'gruppe') return undefined
  const { archiviert, eingefroren, kanal } = rundeVon(zustand, chat)
  if (archiviert) return 'archiviert'
  if (eingefroren) return 'eingefroren'
  return kanal && rolleVon(zustand, chat, wer) === 'mitglied' ? 'kanal' : undefined
}

const WARUM = {
  stumm: () => t('ui.stumm', 'Ein Moderator hat dich vorübergehend stummgeschaltet.'),
  archiviert: () => t('rs.archiviert', 'Dieser Raum ist archiviert: lesen ja, schreiben nicht.'),
  eingefroren: () =>
    t('rs.eingefroren', 'Dieser Raum ist vorübergehend eingefroren: lesen ja, schreiben nicht.'),
  kanal: () => t('abw.kanal', 'Das ist ein Kanal: Hier schreiben nur die Gastgeber.'),
}

export function sperrePruefen(zustand: Zustand, chat: Chat, wer: string): void {
  const sperre = schreibsperre(zustand, chat, wer)
  if (sperre) throw new Abweisung(403, WARUM[sperre]())
}
