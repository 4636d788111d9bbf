import type { Nachricht } from '../../src/chats/typen'
import type { Gegenueber } from '../../src/chats/verlauf/typen'
import type { NurLesbar } from '../lager/beobachten'
import { gezeigteFotos, hauptfoto } from '../profile/hauptfoto'
import { t } from '../texte'
import type { Zustand } from '../zustand'
import type { Chat } from './typen'

/** Whoever has deleted their account has no name any more. */
export const nameVon = ({ mitglieder }: Zustand, wer: string): string =>
  mitglieder[wer]?.konto.display_name ?? t('gc.ohne_konto', 'Gelöschtes Konto')

/** As whom a member shows in this chat. Whatever names them to the others there asks here. */
export const werHier = (
  zustand: Zustand,
  chat: NurLesbar<Chat>,
  wer: string,
): Pick<Nachricht, 'anonym' | 'wer'> & { name: string } => ({
  name: gegenueber(zustand, wer, chat).name,
  wer,
})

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
