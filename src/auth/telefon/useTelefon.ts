import { mitLeerem } from '@/shell/daten/mitLeerem'
import { type Datensatz, useDaten } from '@/shell/daten/useDaten'
import type { TelefonStand } from '../typen'

export type Telefon = ReturnType<typeof lesen>

const lesen = (stand: TelefonStand | null) => mitLeerem(stand, { nummer_maskiert: '', wechsel_maskiert: '' })

/** The number of the member's account. */
export const useTelefon = (): Datensatz<Telefon> => useDaten<Telefon>('/me/telefon', { lesen })
