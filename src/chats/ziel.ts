import type { Href } from 'expo-router'
import type { ChatZeile } from './typen'

type Ort = Partial<Pick<ChatZeile, 'art' | 'typ' | 'erlebnis_id' | 'kunden_id' | 'raum'>>
type Person = Pick<ChatZeile, 'chat_id' | 'name' | 'user_id' | 'foto'>

/** Where a conversation opens; `antworten` has the chat screen ready to write. */
export function ziel(zeile: Ort & Person, antworten = false): Href {
  const { art, typ, erlebnis_id = '', kunden_id = '', raum = '' } = zeile
  if (art === 'event') return { pathname: '/erlebnis/[id]', params: { id: erlebnis_id } }
  if (typ === 'kunde' || typ === 'gruppe') return { pathname: '/raum/[id]', params: { id: `k_${kunden_id}` } }
  if (typ === 'raum') return { pathname: '/raum/[id]', params: { id: raum } }
  const { chat_id = '', name, user_id = '', foto } = zeile
  return {
    pathname: '/chat/[id]',
    params: { id: chat_id, name, user: user_id, foto: foto ?? '', ...(antworten && { antwort: '1' }) },
  }
}
