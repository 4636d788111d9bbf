import { tippgeberVergessen } from '@/promoter/tippgeber'
import { useKonto } from '@/shell/konto/KontoProvider'
import { felderVergessen } from './beitritt/useFelder'

/** Signs this device in, at the end of every road. */
export function useAnmelden(): (token: string) => Promise<void> {
  const { anmelden } = useKonto()
  return async (token) => {
    // It was about joining; whoever joins next on this device must not inherit it.
    await tippgeberVergessen()
    felderVergessen()
    await anmelden(token)
  }
}
