import { eingeblendet } from '@/platform/push/eingeblendet'
import type { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { immerWieder } from '@/shell/daten/immerWieder'
import { pfad } from '@/shell/daten/pfad'
import { pushDaten } from '@/shell/push/pushDaten'
import type { PushNeues } from '../typen'

const ALLE_MS = 5000

/** Asks for notifications where no push service brings them, until the answer is called. */
export function neuesHolen(): () => void {
  let seit = 0
  let ende = false
  async function holen() {
    const stand = await api<PushNeues>(pfad`/me/push/neue?seit=${seit}`).catch((grund: ApiFehler) => {
      // Not every back end has something for browsers.
      if (grund.status === 404) aufhoeren()
    })
    if (!stand || ende || stand.bis < seit) return
    seit = stand.bis
    for (const { kennung, daten } of eingeblendet.alle()) {
      if (pushDaten(daten).gruppenanruf_id && !stand.klingeln.includes(kennung)) eingeblendet.weg(kennung)
    }
    eingeblendet.kommen(stand.neue.map((eine) => ({ ...eine, wann: Date.now() })))
  }
  holen()
  const aufhoeren = immerWieder(holen, ALLE_MS)
  return () => {
    ende = true
    aufhoeren()
  }
}
