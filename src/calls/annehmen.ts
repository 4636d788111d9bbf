import { router } from 'expo-router'
import { anrufMoeglich } from '@/platform/anruf/medien'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { anrufMerken } from './anrufdaten'
import { anrufAnstossen } from './eingang/anstoss'
import { beantworten } from './eingang/beantwortet'
import type { AnrufAngenommen } from './typen'

/** Takes a call that rings, and opens it. Where another device was quicker or it is over, the list of calls tells. */
export async function annehmen(id: string): Promise<void> {
  // The list says where calls work.
  if (!anrufMoeglich()) return router.push('/anrufe')
  beantworten(id)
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
export async function ablehnen(id: string): Promise<void> {
  beantworten(id)
  await api(pfad`/me/anrufe/${id}/ablehnen`, 'POST').catch(() => undefined)
}
