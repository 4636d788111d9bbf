import { useQuery } from '@tanstack/react-query'
import type { useTun } from '@/shell/daten/useTun'
import { anmelden, eingeschaltet } from './geraeteschluessel'

/** Signs in by finger or face; nothing while this phone holds no key. */
export function usePerFinger(
  tu: ReturnType<typeof useTun>['tu'],
  fertig: (token: string) => Promise<void>,
): (() => void) | undefined {
  const schluessel = useQuery({
    queryKey: ['schluessel da'],
    queryFn: eingeschaltet,
    refetchOnMount: 'always',
  })
  if (!schluessel.data) return undefined
  return () =>
    tu(async () => {
      try {
        const token = await anmelden()
        if (token) await fertig(token)
      } finally {
        // A key that the back end refused is gone.
        schluessel.refetch()
      }
    })
}
