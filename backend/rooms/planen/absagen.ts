import { eintrag } from '../../../src/shell/eintrag'
import { kommtNicht } from '../../auth/abschied/absage'
import type { Chat } from '../../chats/typen'
import { verborgen } from '../../chats/wer'
import { geaendert, nachsehen } from '../../lager/nachsehen'
import { worteVergessen } from '../../mitteilungen/worteVergessen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { rundeVon } from '../runden/runde'
import { verstrichen } from './alsAnlass'
import { ansagen } from './ansagen'
import type { Anlass } from './typen'

/** Whoever has voted about a date hears that there will be none. Nobody is asked any more. */
export function absagen(zustand: Zustand, chat: Chat, id: string, anlass: Anlass): void {
  anlass.abgesagt = true
  worteVergessen(zustand, id, 'weg')
  const { von, titel, termine, stimmen } = anlass
  const an = chat.leute.filter((wer) => eintrag(stimmen, wer) && !verborgen(zustand, chat, von, wer))
  const beginnt = Math.min(...termine.filter((termin) => termin > jetzt()))
  ansagen(zustand, chat, { an, beginnt }, () =>
    t('push.abgesagt', 'Das findet nicht statt: {titel}', { titel }),
  )
}

const anlaesseNachsehen = nachsehen(
  ({ planen }: Zustand) => planen.anlaesse,
  ({ chat, von }) => [chat, von],
  geaendert(({ chats }) => chats.chats),
  geaendert(({ runden }) => runden.runden),
  geaendert(({ mitglieder }) => mitglieder),
)

/** Of what nobody could fix any more: whoever plans it has left the room, or leaves us, or the room is archived. */
export const anlaesseFaellig = (zustand: Zustand): void =>
  anlaesseNachsehen(zustand, (id, gelesen) => {
    const { von, termine, fest, abgesagt } = gelesen
    const anlass = !fest && !abgesagt && !verstrichen(gelesen) && zustand.planen.anlaesse[id]
    const chat = zustand.chats.chats[gelesen.chat]
    if (!anlass || !chat) return
    const offen = chat.leute.includes(von) && !rundeVon(zustand, chat).archiviert
    if (!offen || kommtNicht(zustand, von, Math.min(...termine))) absagen(zustand, chat, id, anlass)
  })
