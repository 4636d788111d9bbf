import { useKonto } from './KontoProvider'

/** Signs out, unless the member thinks better of it when asked. */
export function useAbmelden(fragen: () => Promise<boolean>): () => Promise<void> {
  const { abmelden } = useKonto()
  return async () => {
    if (await fragen()) await abmelden()
  }
}
