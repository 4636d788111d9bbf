import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import type { Erklaerung } from '../typen'

/** Why a person fits the member. */
export const useErklaerung = (user: string) => useDaten<Erklaerung>(pfad`/profile/${user}/erklaerung`)
