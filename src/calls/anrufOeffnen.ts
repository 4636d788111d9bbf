import { router } from 'expo-router'
import { anrufMoeglich } from '@/platform/anruf/medien'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { anrufMerken } from './anrufdaten'
import { nurImBrowser } from './nurImBrowser'
import type { AnrufBegonnen } from './typen'

interface Wer {
  user_id: string
  name: string
  foto?: string | null
  /** Friends can be called without one. */
  chat_id?: string
}

/** Calls a person and opens the call; rejects with what the member is told, such as that the other is busy. */
export async function anrufOeffnen({ user_id, name, foto, chat_id }: Wer, video: boolean): Promise<void> {
  if (!anrufMoeglich()) throw new Error(nurImBrowser())
  const weg = chat_id ? pfad`/me/chats/${chat_id}/anruf` : pfad`/me/freundschaften/${user_id}/anruf`
  const { anruf_id, ice = [] } = await api<AnrufBegonnen>(weg, 'POST', { video })
  anrufMerken(anruf_id, { ice, video, name, foto, uid: user_id, ich: true })
  router.push({ pathname: '/anruf', params: { id: anruf_id } })
}
