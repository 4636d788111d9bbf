import { type ComponentType, createContext, type RefObject } from 'react'
import type { ViewInstance } from 'react-native'
import type { ListeRef } from '@/platform/liste/Liste'
import { hoererkreis } from '../daten/hoererkreis'

type Marke = RefObject<ViewInstance | null>

/** A target that reaches from one mark to the other, as far as it is in sight. */
export interface Strecke {
  id: string
  von: Marke
  bis: Marke
  /** What scrolls under it. */
  liste: RefObject<Pick<ListeRef, 'zu'> | null>
}

/** What a guide gives to the pieces of its screen. All of it loads with the guide. */
export interface Rahmen {
  /** The target that the step is about. */
  aktiv?: string
  /** Room that Pimo takes at the end of what scrolls. */
  platz: number
  /** A target has come, and stays until the answer is called. */
  melden: (id: string) => () => void
  Zielrand: ComponentType<{ id: string }>
  Streckenrand: ComponentType<Strecke>
}

/** Empty for who has no guide. */
export const RahmenCtx = createContext<Rahmen | undefined>(undefined)

/** Hears how far down a page under a guide has moved. */
export const rollkreis = hoererkreis<number>()
