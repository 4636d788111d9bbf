import { router } from 'expo-router'
import { anrufMoeglich } from '@/platform/anruf/medien'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { pfad } from '@/shell/daten/pfad'
import { kennt } from '@/shell/daten/senden/kenntnis'
import { keineVerbindung } from '@/shell/daten/senden/senden'
import { postFuer } from './anruf/post'
import { anrufMerken } from './anrufdaten'
import { anrufAnstossen } from './eingang/anstoss'
import { beantworten, beantwortet, wirdAngenommen } from './eingang/beantwortet'
import type { AnrufAngenommen, WartenderAnruf } from './typen'
import { zustellen } from './verbindung/zustellen'

/** As long as a call may ring. */
const HOECHSTENS_MS = 45_000

/** The call that rings, and what is known of who calls: their notification names its id alone. */
type Klingelnder = Pick<WartenderAnruf, 'anruf_id'> &
  Partial<Pick<WartenderAnruf, 'name' | 'foto' | 'von' | 'video'>>

/** Takes a call that rings, and opens it. Where another device was quicker or it is over, the list of calls tells. */
export async function annehmen({
  anruf_id: id,
  name = '',
  foto = null,
  von = '',
  video = false,
}: Klingelnder): Promise<void> {
  // The list says where calls work.
  if (!anrufMoeglich()) return router.push('/anrufe')
  if (wirdAngenommen.id() === id) return
  wirdAngenommen.setzen(id)
  try {
    const bis = Date.now() + HOECHSTENS_MS
    let versuche = 0
    // A phone that has just woken up may have no line yet, while the other still hears it ring.
    const antwort = await zustellen<Partial<AnrufAngenommen>>(
      pfad`/me/anrufe/${id}/annehmen`,
      undefined,
      () => ++versuche > 0 && Date.now() < bis && !beantwortet(id),
    ).catch(async (grund): Promise<Partial<AnrufAngenommen>> => {
      if (versuche > 1 && (await schonDrin(id))) return {}
      throw grund
    })
    if (!antwort) throw keineVerbindung()
    const angenommen = mitLeerem(antwort, { ice: [], video, name, von })
    // Declined while the line was away.
    if (beantwortet(id)) return void api(pfad`/me/anrufe/${id}/beenden`, 'POST').catch(() => undefined)
    anrufMerken(id, { ...angenommen, foto: angenommen.foto ?? foto, uid: angenommen.von, ich: false })
    router.push({ pathname: '/anruf', params: { id } })
  } catch {
    if (beantwortet(id)) return
    router.push('/anrufe')
    // Who hung up may be calling again already.
    anrufAnstossen()
  } finally {
    beantworten(id)
    wirdAngenommen.setzen('')
  }
}

/**
 * A back end to which the second try is another call refuses it, though the first has accepted, and only its reply was
 * lost.
 */
const schonDrin = async (id: string): Promise<boolean> =>
  !kennt('X-Velun-Vorgang') && (await postFuer(id).holen(0)).stand.status === 'angenommen'

/** The caller hears of it by their next poll; when this is lost, it rings out. */
export async function ablehnen(id: string): Promise<void> {
  beantworten(id)
  await api(pfad`/me/anrufe/${id}/ablehnen`, 'POST').catch(() => undefined)
}
