import { useDaten } from '@/shell/daten/useDaten'

/** Whether the promoter may send Pimo along with the link. */
export const useWiboPortal = (): boolean => useDaten<{ an: boolean }>('/wibo/promoter').daten?.an === true
