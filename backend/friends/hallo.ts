import type { Hallo } from '../../src/promoter/typen'
import { TAG } from '../bremsen'
import { blockiert, meineChats, zuZweit } from '../chats/chat'
import type { Mitglied } from '../mitglied'
import { hauptfoto } from '../profile/hauptfoto'
import { ueberEinanderGekommen } from '../promoter/kamUeber'
import { jetzt } from '../uhr'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { status } from './freundschaft'
import { geht } from './zeigen'

/** Whoever brings many friends comes for their chats: so long, and so many, the newest ones are greeted at once. */
const NEU_MS = 14 * TAG
const HOECHSTENS = 2

/** Whom the member could greet: who came by a friend's link, and that friend. */
export const hallo = modul()

hallo.get('/me/freundschaften/hallo', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const imChat = new Set(
    meineChats(zustand, ich)
      .filter(zuZweit)
      .flatMap(({ leute }) => leute),
  )
  const gemeinte = ueberEinanderGekommen(zustand, ich).filter(
    ({ id }) => !imChat.has(id) && !blockiert(zustand, ich.id, id) && !geht(zustand, id),
  )
  const meiner = ({ id }: Mitglied) => ich.einlader?.mitglied === id
  const neue = gemeinte
    .filter((wer) => !meiner(wer) && istNeu(zustand, ich.id, wer))
    .sort((a, b) => (b.einlader?.seit ?? 0) - (a.einlader?.seit ?? 0))
    .slice(0, HOECHSTENS)
  return c.json<Hallo>({
    hallo: [...gemeinte.filter(meiner), ...neue].map((wer) => ({
      user_id: wer.id,
      name: wer.konto.display_name,
      foto: hauptfoto(zustand, wer.id) ?? undefined,
      rolle: meiner(wer) ? 'einlader' : 'eingeladen',
      anfrage: status(zustand, ich.id, wer.id) === 'an_mich',
    })),
  })
})

/** Not for ever, and not once the member has answered their request. */
const istNeu = (zustand: Zustand, ich: string, { id, einlader }: Mitglied): boolean =>
  (einlader?.seit ?? 0) > jetzt() - NEU_MS && (!einlader?.freund || status(zustand, ich, id) === 'an_mich')
