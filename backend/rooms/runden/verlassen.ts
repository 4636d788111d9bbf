import { raumnummer } from '../../../src/shell/eigenerRaum'
import type { Link } from '../../../src/shell/wege/zielInApp'
import { verdeckt } from '../../chats/ankuendigung'
import { hatBlockiert } from '../../chats/chat'
import { aufloesen, hinausgehen } from '../../chats/dabei'
import type { Chat } from '../../chats/typen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import { getrennt } from '../../trennung'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { gastgeberVon, istFreundesgruppe, rolleVon, rundeAendern } from './runde'

/** Somebody is out of a room or a group of friends. With the last one it goes itself. */
export function rundeVerlassen(zustand: Zustand, chat: Chat, wer: string): void {
  const leitete = rolleVon(zustand, chat, wer) === 'gastgeber'
  getrennt(zustand, 'hinaus', { wer, raum: chat.id }, () => hinausgehen(chat, wer))
  const runde = zustand.runden.runden[chat.id]
  if (runde) runde.gastgeber = runde.gastgeber.filter((einer) => einer !== wer)
  if (!chat.leute.length) aufloesen(zustand, chat.id)
  else if (leitete) uebergeben(zustand, chat)
}

/** Another leads it now, and hears so. */
export function uebergeben(zustand: Zustand, chat: Chat): void {
  getrennteHinaus(zustand, chat)
  const [gastgeber = ''] = gastgeberVon(zustand, chat)
  if (istFreundesgruppe(chat)) return
  rundeAendern(zustand, chat).geerbt = true
  const ziel: Link = `/raum?k=${raumnummer(chat.id) ?? ''}`
  mitteilen(zustand, gastgeber, { art: 'kundenraum.leitung', ziel }, () =>
    verdeckt(chat, gastgeber)
      ? t('push.leitung_still', 'Du leitest jetzt einen deiner Räume.')
      : t('push.leitung', 'Du leitest jetzt den Raum «{raum}».', { raum: chat.name ?? '' }),
  )
}

/** The same for whoever is sent away. */
export function hinausschicken(zustand: Zustand, chat: Chat, wer: string): void {
  rundeVerlassen(zustand, chat, wer)
  const runde = rundeAendern(zustand, chat)
  runde.entfernt[wer] = jetzt()
  // They may have come another way than by the invitation, which would let them in again.
  delete runde.eingeladen[wer]
}

/** Out go all whom a block keeps from whoever leads it: they could neither be seen there nor sent away. */
export function getrennteHinaus(zustand: Zustand, chat: Chat): void {
  const [gastgeber = ''] = gastgeberVon(zustand, chat)
  for (const wer of chat.leute) {
    if (hatBlockiert(zustand, gastgeber, wer)) hinausschicken(zustand, chat, wer)
    else if (hatBlockiert(zustand, wer, gastgeber)) {
      const still = verdeckt(chat, wer)
      rundeVerlassen(zustand, chat, wer)
      mitteilen(zustand, wer, { art: 'kundenraum.getrennt', ziel: '/benachrichtigungen' }, () =>
        still
          ? t(
              'push.getrennt_still',
              'Jemand, den du blockiert hast, leitet einen deiner Räume. Du bist darum nicht mehr dabei.',
            )
          : t(
              'push.getrennt',
              '«{raum}» leitet jemand, den du blockiert hast. Du bist darum nicht mehr dabei.',
              { raum: chat.name ?? '' },
            ),
      )
    }
  }
}
