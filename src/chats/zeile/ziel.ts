import type { Href } from 'expo-router'
import { eigenerRaum } from '@/shell/eigenerRaum'
import type { ChatZeile } from './typen'

type Ort = Partial<Pick<ChatZeile, 'art' | 'typ' | 'chat_id' | 'erlebnis_id' | 'kunden_id' | 'raum'>>

/** Where a conversation opens; `antworten` has the chat screen ready to write. */
export function ziel(zeile: Ort, antworten = false): Href {
  const { art, typ, chat_id = '', erlebnis_id = '', kunden_id = '', raum = '' } = zeile
  if (art === 'event') return { pathname: '/erlebnis/[id]', params: { id: erlebnis_id, chat: '1' } }
  if (typ === 'kunde' || typ === 'gruppe')
    return { pathname: '/raum/[id]', params: { id: eigenerRaum(kunden_id ?? '') } }
  if (typ === 'raum') return { pathname: '/raum/[id]', params: { id: raum } }
  return { pathname: '/chat/[id]', params: { id: chat_id, ...(antworten && { antwort: '1' }) } }
}

/** Whether the row's conversation is the one at this address. */
export function istOffen(zeile: Ort, adresse: string): boolean {
  const ort = ziel(zeile)
  return typeof ort === 'object' && adresse === ort.pathname.replace('[id]', `${ort.params?.id}`)
}
