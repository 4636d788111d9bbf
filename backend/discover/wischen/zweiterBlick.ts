import type { Neuigkeit } from '../../../src/discover/typen'
import { istOffen } from '../../friends/gemeinsames'
import { nurLesen } from '../../lager/beobachten'
import { freigegebeneFotos } from '../../profile/hauptfoto'
import { meinProfil } from '../../profile/meinProfil'
import type { Zustand } from '../../zustand'
import type { Ansicht } from '../typen'

/** What of a person can be new to somebody. */
export const ansicht = (zustand: Zustand, wer: string): Ansicht => ({
  fotos: freigegebeneFotos(zustand, wer),
  interessen: [...(meinProfil(zustand, wer).angaben.interests ?? [])],
  raeume: Object.values(nurLesen(zustand.chats.chats)).flatMap((chat) =>
    istOffen(chat) && chat.raum && chat.leute.includes(wer) ? [chat.raum] : [],
  ),
})

export function neuigkeiten(damals: Ansicht | undefined, heute: Ansicht): Neuigkeit[] {
  if (!damals) return []
  const neu = (was: keyof Ansicht) => heute[was].filter((eines) => !damals[was].includes(eines))
  const [fotos, raeume, werte] = [neu('fotos').length, neu('raeume'), neu('interessen')]
  return [
    ...(fotos ? [{ art: 'fotos', n: fotos } as const] : []),
    ...(raeume.length ? [{ art: 'raeume', raeume } as const] : []),
    ...(werte.length ? [{ art: 'interessen', werte } as const] : []),
  ]
}
