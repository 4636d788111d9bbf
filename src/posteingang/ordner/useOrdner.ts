import { useCallback, useEffect, useState } from 'react'
import { beweisen } from '@/chats/schloss/beweisen'
import { schloss, useSchloss } from '@/chats/schloss/schloss'

/** Which chats the member looks at: those in the list, in the archive, or behind the lock. */
export function useOrdner(neuLaden: () => Promise<unknown>) {
  const [archiv, setArchiv] = useState(false)
  const offenSeit = useSchloss()
  // The folder belongs to one opening of the lock, and is shut with it, however the next one comes about.
  const [geoeffnet, setGeoeffnet] = useState(0)

  useEffect(() => schloss.zu, [])

  const gesperrteOeffnen = useCallback(async () => {
    if (!(await beweisen())) return
    schloss.auf()
    setGeoeffnet(schloss.seit())
    // A browser learns only now what was said last.
    await neuLaden()
  }, [neuLaden])

  return {
    archiv,
    gesperrte: geoeffnet !== 0 && geoeffnet === offenSeit,
    archivOeffnen: useCallback(() => setArchiv(true), []),
    archivSchliessen: useCallback(() => setArchiv(false), []),
    gesperrteOeffnen,
    gesperrteSchliessen: schloss.zu,
  }
}
