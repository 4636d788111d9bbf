import type { Href } from 'expo-router'
import { WEBSITE } from '@/shell/daten/einstellungen'
import type { PushDaten } from '@/shell/push/pushDaten'
import { type Ziel, zielInApp } from '@/shell/wege/zielInApp'
import type { Art } from '../arten'

const auf = (ort: Href): Ziel => ({ ort })
const mitId = (pathname: '/chat/[id]' | '/raum/[id]' | '/gruppenanruf', id: string): Ziel =>
  auf({ pathname, params: { id } } as Href)

/** Kinds whose ids tell where a tap leads; all others must name it by `ziel`. */
export type Ortskundig = Extract<
  Art,
  | 'anfrage'
  | 'anmeldung'
  | 'anruf'
  | 'gruppe'
  | 'match'
  | 'nachricht'
  | 'raum_chat'
  | 'reaktion'
  | 'snap'
  | 'tagesauswahl'
  | `erlebnis.${string}`
>

/** Where a tap on a notification leads. The first line that fits decides. */
export function pushZiel(daten: PushDaten): Ziel {
  const { art, match_id, chat_id, raum, gruppenanruf_id, erlebnis_id, ziel } = daten
  const ist = (...arten: string[]) => arten.includes(art)

  if (ist('anruf')) return gruppenanruf_id ? mitId('/gruppenanruf', gruppenanruf_id) : auf('/anrufe')
  if (ist('nachricht', 'match', 'snap', 'reaktion') && match_id) return mitId('/chat/[id]', match_id)
  if (ist('anfrage')) return chat_id ? mitId('/chat/[id]', chat_id) : auf('/(tabs)/matches')
  if (ist('raum_chat') && erlebnis_id)
    return auf({ pathname: '/erlebnis/[id]', params: { id: erlebnis_id, chat: '1' } })
  if (ist('gruppe', 'snap', 'raum_chat') && raum) return mitId('/raum/[id]', raum)
  if (ist('snap', 'match', 'anmeldung')) return auf('/(tabs)/matches')
  if (ist('tagesauswahl')) return auf('/(tabs)/entdecken')
  if (ist('raum_chat')) return auf('/(tabs)/raeume')
  if (ist('buchung') || art.startsWith('erlebnis')) {
    // Its page may be open already, in its talk or further down.
    if (erlebnis_id) return auf({ pathname: '/erlebnis/[id]', params: { id: erlebnis_id, zu: 'anfang' } })
    if (!ist('buchung')) return auf('/benachrichtigungen')
    return ziel && /^\/partner-portal(#[a-z_-]*)?$/.test(ziel) ? { web: WEBSITE + ziel } : auf('/buchungen')
  }
  return zielInApp(ziel) ?? auf(ist('promoter') ? '/benachrichtigungen' : '/(tabs)/pimo')
}
