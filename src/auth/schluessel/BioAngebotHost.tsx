import { useEffect, useState } from 'react'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { nachgeladen } from '@/shell/nachgeladen'
import { eingeschaltet, verfuegbar } from './geraeteschluessel'

const BioAngebot = nachgeladen(async () => (await import('./BioAngebot')).BioAngebot)

const ANTWORT = 'velun_bio_angebot'

/** Offers, once on each phone, to sign in by finger or face from now on. */
export function BioAngebotHost({ token }: { token: string }) {
  const [fuer, setFuer] = useState('')

  useEffect(() => {
    let da = true
    angebracht()
      .then((ja) => da && ja && setFuer(token))
      .catch(warnen)
    return () => {
      da = false
    }
  }, [token])

  function zu(antwort: 'an' | 'spaeter') {
    schreiben(ANTWORT, antwort).catch(warnen)
    setFuer('')
  }
  return fuer === token ? <BioAngebot onZu={zu} /> : null
}

const warnen = (grund: unknown) => __DEV__ && console.warn('[geraeteschluessel]', grund)

const angebracht = async (): Promise<boolean> =>
  !(await lesen(ANTWORT)) && (await verfuegbar()) && !(await eingeschaltet())
