import type { Nachricht } from '../../src/chats/typen'
import type { Gegenueber } from '../../src/chats/verlauf/typen'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { gezeigteFotos, hauptfoto } from '../profile/hauptfoto'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { blockiert, hatBlockiert } from './chat'
import type { Chat } from './typen'

/** Whoever has deleted their account has no name any more. */
export const nameVon = ({ mitglieder }: Zustand, wer: string): string =>
  mitglieder[wer]?.konto.display_name ?? t('gc.ohne_konto', 'Gelöschtes Konto')

/** As whom a member shows in this chat. Whatever names them to the others there asks here. */
export const werHier = (
  zustand: Zustand,
  chat: NurLesbar<Pick<Chat, 'damals' | 'decknamen'>>,
  wer: string,
): Pick<Nachricht, 'anonym' | 'wer'> & { name: string } => {
  const { tier, nr = 1 } = anonym(chat, wer) ? (chat.decknamen?.[wer] ?? {}) : {}
  if (!tier) return { name: gegenueber(zustand, wer, chat).name, wer }
  return { name: [t(`anon.${tier}`, tier), nr > 1 ? nr : ''].join(' ').trim(), anonym: true }
}

/** Writes under an alias here. */
export const anonym = ({ decknamen }: NurLesbar<Pick<Chat, 'decknamen'>>, wer: string): boolean =>
  decknamen?.[wer]?.an === true

/**
 * A block keeps from one what the other does in a chat of several. Under an alias it goes on showing: who falls silent
 * just then would be found out.
 */
export const verborgen = (
  zustand: Zustand,
  chat: NurLesbar<Pick<Chat, 'decknamen'>>,
  von: string,
  vor: string,
): boolean => blockiert(zustand, von, vor) && !anonym(chat, von)

/**
 * The same of where they are and of their pictures, only that whom they have blocked never gets to see these. Whoever
 * blocks somebody must still not learn from it under which alias they are here.
 */
export const entzogen = (
  zustand: Zustand,
  chat: NurLesbar<Pick<Chat, 'decknamen'>>,
  von: string,
  vor: string,
): boolean => hatBlockiert(zustand, von, vor) || verborgen(zustand, chat, von, vor)

/** Who somebody is, as each chat with them shows it: once it has ended, as they were then. */
export function gegenueber(
  zustand: Zustand,
  wer: string,
  chat?: Pick<NurLesbar<Chat>, 'damals'>,
): Required<Gegenueber> {
  const damals = zustand.mitglieder[wer] && chat?.damals?.[wer]
  if (!damals) return { user: wer, name: nameVon(zustand, wer), foto: hauptfoto(zustand, wer) }
  const nochDa = gezeigteFotos(zustand, wer).find((foto) => foto === damals.foto)
  return { user: wer, name: damals.name, foto: nochDa ?? null }
}

/** Takes what one has written out of the other's sight. */
export function verbergen(chat: Chat, von: string, vor: string): void {
  for (const [i, eine] of nurLesen(chat).nachrichten.entries()) {
    const seine = eine.von === von ? chat.nachrichten[i] : undefined
    if (seine) seine.entferntVon[vor] ??= jetzt()
  }
}
