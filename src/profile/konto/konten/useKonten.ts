import { useDaten } from '@/shell/daten/useDaten'
import type { Konto } from '../typen'

/** The accounts of the person who is signed in; none before the first reply. */
export const useKonten = () => useDaten<{ konten: Konto[] }>('/me/konten').daten?.konten
