import { gemeldete, meldungWeg, zahlAmIcon } from '@/platform/push/push'
import { api } from '../daten/api'
import type { PosteingangZahl } from '../typen'
import { type Ort, ueberholt } from './ort'

/** Takes away what the device still shows of a chat, room or call. */
export async function benachrichtigungenWeg(ort: Ort): Promise<void> {
  const alle = await gemeldete().catch(() => [])
  for (const eine of alle) if (ueberholt(eine, ort)) await meldungWeg(eine.kennung)
}

/** Puts the number of unread chats on the app's icon. */
export async function badgeAbgleichen(): Promise<void> {
  const stand = await api<Partial<PosteingangZahl>>('/me/posteingang/zahl').catch(() => undefined)
  if (stand) await zahlAmIcon(Math.max(0, Number(stand.badge ?? stand.ungelesen) || 0))
}
