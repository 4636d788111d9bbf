import { useState } from 'react'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { t } from '@/shell/texte'
import { gesehenMelden } from '../medium/gesehen'
import { laedtNicht } from '../medium/laedtNicht'
import type { Medium } from '../typen'
import { useBildschutz, useScreenshot } from '../useBildschutz'

/** What opens once counts as seen as soon as it really shows, whatever the network says then, and not before. */
export function useEinmalig(md: Medium) {
  const [da, setDa] = useState(false)
  const [grund, setGrund] = useState('')
  // Android tells of screenshots to those alone who may read all photos: there none is possible.
  useBildschutz(true)
  useScreenshot(da, () => {
    api(pfad`/me/chatmedien/${md.id}/screenshot`, 'POST').catch(() => undefined)
  })
  return {
    da,
    /** Why it can't be shown. */
    grund,
    zeigtSich() {
      if (da) return
      setDa(true)
      gesehenMelden(md)
    },
    async versagt() {
      if (!da) setGrund(await warumNicht(md))
    },
  }
}

/** A dead line passes; what another device has opened does not come back. */
async function warumNicht({ id, sichtbar }: Medium): Promise<string> {
  try {
    const nun = await api<Medium>(pfad`/me/chatmedien/${id}`)
    if (sichtbar ? nun.sichtbar : nun.nochmal) return laedtNicht()
    return t('cm.schon_gesehen', 'Schon angesehen.')
  } catch (fehler) {
    return fehler instanceof ApiFehler && fehler.status === 404 ? fehler.message : laedtNicht()
  }
}
