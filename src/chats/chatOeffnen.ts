import type { Href } from 'expo-router'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { ziel } from './zeile/ziel'

/** Opens the chat with a person. Friends who have none yet get theirs; the call fails for anybody else. */
export async function chatOeffnen(
  gehen: (ort: Href) => void,
  { user_id, chat_id }: { user_id: string; chat_id?: string },
): Promise<void> {
  gehen(ziel({ chat_id: chat_id || (await freundeschat(user_id)) }))
}

async function freundeschat(user: string): Promise<string> {
  const weg = pfad`/me/freundschaften/${user}/chat`
  const { match_id } = await api<{ match_id: string | number }>(weg, 'POST')
  return String(match_id)
}
