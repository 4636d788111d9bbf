import { usePathname } from 'expo-router'
import { lazy, Suspense, useEffect, useRef, useSyncExternalStore } from 'react'
import { anrufAnstossen } from '@/calls/eingang/anstoss'
import { eingeblendet } from '@/platform/push/eingeblendet'
import {
  alleMeldungenWeg,
  beiPush,
  beiPushAntwort,
  imVordergrund,
  ZEIGT_SELBST,
  zahlAmIcon,
} from '@/platform/push/push'
import { beiSicht } from '@/platform/sichtbar'
import { leitung } from '@/shell/daten/leitung'
import { badgeAbgleichen, benachrichtigungenWeg } from '@/shell/push/aufraeumen'
import { ortVon, ueberholt } from '@/shell/push/ort'
import { pushDaten } from '@/shell/push/pushDaten'
import { useSprache } from '@/shell/texte'
import { neuesHolen } from './neuesHolen'

const Einblendung = lazy(async () => ({ default: (await import('./Einblendung')).Einblendung }))

/** So long the back end needs to know that a chat has been read. */
const GELESEN_MS = 1500

/** Brings this account's notifications to the device, and the member to where they lead. */
export function Push({ konto, token }: { konto: string; token: string }) {
  const weg = usePathname()
  const hier = useRef(weg)
  hier.current = weg

  useEffect(() => {
    // What happens before the member's eyes needs no banner.
    imVordergrund((daten) => {
      const { art, gruppenanruf_id } = pushDaten(daten)
      // A call of two rings by itself, above every screen.
      if (art === 'anruf') return gruppenanruf_id ? 'vorn' : 'liste'
      const ort = ortVon(hier.current)
      return ort && ueberholt({ kennung: '', titel: '', text: '', daten, wann: 0 }, ort) ? 'nicht' : 'ganz'
    })
    const ohneAnstoss = beiPush((daten) => {
      if (pushDaten(daten).art === 'anruf') anrufAnstossen()
    })
    const ohneAntwort = beiPushAntwort((antwort) =>
      import('./antworten').then(({ pushAntworten }) => pushAntworten(antwort)),
    )
    return () => {
      ohneAnstoss()
      ohneAntwort()
    }
  }, [])

  const spricht = useSprache()
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new sign-in registers the device, a new language its buttons.
  useEffect(() => {
    if (ZEIGT_SELBST) return neuesHolen()
    const geraet = import('./geraet')
    geraet.then(({ pushAnmelden }) => pushAnmelden())
    const nachholen = () => void geraet.then(({ pushNachholen }) => pushNachholen())
    const ohneSicht = beiSicht((da) => da && nachholen())
    const ohneLeitung = leitung.hoeren(nachholen)
    return () => {
      ohneSicht()
      ohneLeitung()
    }
  }, [token, spricht])

  // Whoever uses the device next must find nothing of this account on it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it ends with the account.
  useEffect(
    () => () => {
      alleMeldungenWeg()
      zahlAmIcon(0)
    },
    [konto],
  )

  useEffect(() => {
    badgeAbgleichen()
    return beiSicht((da) => void (da && badgeAbgleichen()))
  }, [])

  useEffect(() => {
    const ort = ortVon(weg)
    if (!ort) return
    benachrichtigungenWeg(ort)
    const uhr = setTimeout(badgeAbgleichen, GELESEN_MS)
    return () => clearTimeout(uhr)
  }, [weg])

  const neueste = useSyncExternalStore(eingeblendet.hoeren, eingeblendet.alle).at(-1)
  return neueste ? (
    <Suspense>
      <Einblendung key={neueste.kennung} meldung={neueste} />
    </Suspense>
  ) : null
}
