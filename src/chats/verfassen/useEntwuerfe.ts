import { useEffect, useState, useSyncExternalStore } from 'react'
import { type Verwahrt, verwahren, verwahrteTexte } from '@/platform/speicher/verwahrung'
import { hoererkreis } from '@/shell/daten/hoererkreis'
import { useKonto } from '@/shell/konto/KontoProvider'
import { kontofach } from '@/shell/konto/kontofach'
import { type Entwuerfe, type Entwurf, imFeld, mitFrueheren, mitVorschlag } from './entwurf'

interface Ablage {
  alle: Entwuerfe
  /** Where the device keeps them. */
  ort?: string
}

/** By account and chat. A member comes back to what they had begun, and finds it after the end of the app too. */
const ablagen = new Map<string, Ablage>()
const { hoeren, melden } = hoererkreis()

/** The drafts of a chat; `vorschlag`, a text that the way there brought along, becomes one of them. */
export function useEntwuerfe(chat: string, vorschlag: string) {
  const ort = `${kontofach(useKonto().token)}entwurf/${chat}`
  const [ablage] = useState(() => {
    const bisher: Ablage = ablagen.get(ort) ?? { alle: [] }
    bisher.alle = mitVorschlag(bisher.alle, vorschlag)
    return bisher
  })

  useEffect(() => {
    const vorher = ablage.ort
    if (vorher === ort) return
    ablage.ort = ort
    ablagen.set(ort, ablage)
    // A request that becomes a chat takes its drafts along.
    if (vorher) verwahren({ [vorher]: null, ...verwahrt(ablage) }).catch(() => undefined)
    else wiederfinden(ablage, ort)
  }, [ort, ablage])

  function setzen(neu: (alle: Entwuerfe) => Entwuerfe): Record<string, Verwahrt> {
    ablage.alle = neu(ablage.alle)
    melden()
    return verwahrt(ablage)
  }
  return {
    jetzt: () => ablage.alle,
    /** Leaves it to the caller to have the device keep what is answered. */
    setzen,
    aendern: (neu: (alle: Entwuerfe) => Entwuerfe) => void verwahren(setzen(neu)).catch(() => undefined),
  }
}

/** The draft in the composer, for what is drawn with each key. */
export const useEntwurf = (jetzt: () => Entwuerfe): Entwurf => imFeld(useSyncExternalStore(hoeren, jetzt))

const verwahrt = ({ alle, ort = '' }: Ablage) => ({ [ort]: alle.length ? JSON.stringify(alle) : null })

async function wiederfinden(ablage: Ablage, ort: string) {
  const fruehere = (await verwahrteTexte(ort).catch(() => undefined))?.get(ort)
  if (!fruehere) return
  ablage.alle = mitFrueheren(ablage.alle, JSON.parse(fruehere))
  melden()
}
