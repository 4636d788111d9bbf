import { tippgeberVergessen } from '@/promoter/tippgeber'
import { useKonto } from '@/shell/konto/KontoProvider'
import { freundeslinkVergessen } from '@/shell/wege/mitgebracht'
import { felderVergessen } from './beitritt/useFelder'

/** Signs this device in, at the end of every road; `neu`: to an account just made. */
export function useAnmelden(): (token: string, neu?: boolean) => Promise<void> {
  const { anmelden } = useKonto()
  return async (token, neu = false) => {
    if (neu) await freundeslinkVergessen()
    // It was about joining; whoever joins next on this device must not inherit it.
    await tippgeberVergessen()
    felderVergessen()
    await anmelden(token)
  }
}
