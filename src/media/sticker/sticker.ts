import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { t } from '@/shell/texte'
import type { ChatSticker, ChatStickerKatalog } from '../typen'

const LEER = { sticker: [], bewegungen: [] } satisfies ChatStickerKatalog

/** The stickers on offer; they name the member's avatar, so each account has its own. */
export const stickerKatalog = (token: string) => ({
  queryKey: ['chat-sticker', token],
  queryFn: async () => mitLeerem(await api<ChatStickerKatalog>('/me/chat-sticker'), LEER),
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
})

/** A sticker's name; one that this version doesn't know yet is named by its id. */
export const stickerName = (id: string): string => t(`cst.${id}`, id)

/** Folds case and accents, so that "Grüezi" and "gruezi" without its dots are found alike. */
const flach = (text = ''): string =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036F]/g, '')
    .trim()

/** The stickers whose name, id or words hold what the member has typed. */
export function stickerTreffer(
  liste: readonly ChatSticker[],
  suche: string,
  name: (id: string) => string,
): readonly ChatSticker[] {
  const gesucht = flach(suche)
  if (!gesucht) return liste
  return liste.filter(({ id, woerter }) =>
    [name(id), id, ...(woerter ?? [])].some((wort) => flach(wort).includes(gesucht)),
  )
}
