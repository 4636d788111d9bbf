import { useEffect } from 'react'
import { immerWieder } from '../daten/immerWieder'
import { abmeldungenMelden } from './abmeldung'

const NOCHMAL_MS = 30_000

/** After each sign-out, and one without a connection: the back end hears of it as soon as it can. */
export function useAbmeldungen(token: string): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-out is what changes the token
  useEffect(() => {
    let ende = () => {}
    const tun = async () => void ((await abmeldungenMelden()) && ende())
    ende = immerWieder(tun, NOCHMAL_MS)
    tun()
    return ende
  }, [token])
}
