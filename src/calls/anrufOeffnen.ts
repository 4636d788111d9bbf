import { router } from 'expo-router'
import { anrufMoeglich } from '@/platform/anruf/medien'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { pfad } from '@/shell/daten/pfad'
import { annehmen } from './annehmen'
import { anrufMerken } from './anrufdaten'
import { wartendeAnrufe } from './eingang/wartendeAnrufe'
import { nurImBrowser } from './nurImBrowser'
import type { AnrufBegonnen, WartenderAnruf } from './typen'
import { beginnen } from './verbindung/zustellen'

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
  const begonnen = await beginnen<AnrufBegonnen>(weg, { video }).catch(async (grund) => {
    // Who keeps a planned call may be calling at the same moment: then the two have found each other.
    const ihrer = grund instanceof ApiFehler && grund.status === 409 && (await klingeltVon(user_id))
    if (!ihrer) throw grund
    await annehmen(ihrer)
  })
  if (!begonnen) return
  const { anruf_id, ice = [] } = begonnen
  anrufMerken(anruf_id, { ice, video, name, foto, uid: user_id, ich: true })
  router.push({ pathname: '/anruf', params: { id: anruf_id } })
}

const klingeltVon = async (wer: string): Promise<WartenderAnruf | undefined> =>
  (await wartendeAnrufe().catch(() => [])).find(({ von }) => String(von) === String(wer))
