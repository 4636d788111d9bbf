import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useDaten } from '@/shell/daten/useDaten'
import type { Konto } from '../typen'

const lesen = (stand: { konten?: Konto[] }) => mitLeerem(stand, { konten: [] })

/** The accounts of the person who is signed in. */
export const useKonten = () => useDaten('/me/konten', { lesen })
