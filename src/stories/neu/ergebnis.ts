import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import { ausgang } from '@/shell/ausgang/ausgang'
import type { StoryGeteilt } from '../typen'
import { ausgangVon, bericht, erledigt, STORYS, standAller, steht, type Unterwegs } from './unterwegs'

const meine = () => ausgang.alle().filter(({ reihe }) => reihe === STORYS) as Unterwegs[]

const ergebnis = (): string => (steht(meine()) && standAller(meine())?.[1]) || ''

/** How it stands with what the member has posted and not looked after since; empty while a story still leaves. */
export const useErgebnis = (): string => useSyncExternalStore(ausgang.hoeren, ergebnis)

const fertig = () => erledigt(meine())

/** Hands over what there is to say of the stories posted last, and which is the first, once all have their outcome. */
export function useBericht(an: boolean, hoeren: (worte: string, erste: string) => void): void {
  const alleDa = useSyncExternalStore(ausgang.hoeren, fertig)
  const melden = useEffectEvent(hoeren)
  useEffect(() => {
    if (!an || !alleDa) return
    const alle = meine()
    const erste = alle.find((einer) => ausgangVon(einer) === 'online') ?? alle[0]
    melden(bericht(alle), (erste?.antwort as StoryGeteilt | undefined)?.id ?? '')
    for (const { id } of alle) ausgang.gezeigt(id)
  }, [an, alleDa])
}
