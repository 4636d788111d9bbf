import { router } from 'expo-router'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { anrufMerken } from './anrufdaten'
import { anrufAnstossen } from './eingang/anstoss'
import type { AnrufAngenommen } from './typen'

/** Takes a call that rings, and opens it. Where another device was quicker or it is over, the list of calls tells. */
export async function annehmen(id: string): Promise<void> {
  try {
    const { von, ...rest } = await api<AnrufAngenommen>(pfad`/me/anrufe/${id}/annehmen`, 'POST')
    anrufMerken(id, { ...rest, uid: von, ich: false })
    router.push({ pathname: '/anruf', params: { id } })
  } catch {
    router.push('/anrufe')
    // Who hung up may be calling again already.
    anrufAnstossen()
  }
}

/** The caller hears of it by their next poll; when this is lost, it rings out. */
export const ablehnen = (id: string): Promise<unknown> =>
  api(pfad`/me/anrufe/${id}/ablehnen`, 'POST').catch(() => undefined)
