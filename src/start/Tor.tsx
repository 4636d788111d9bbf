import { router, useSegments, useUnstableGlobalHref } from 'expo-router'
import { lazy, type ReactNode, Suspense, useEffect, useRef } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { INSTALLIERT } from '@/platform/installation'
import { KANN_KOMMEN } from '@/platform/teilen/anfang'
import { erstesBild } from '@/shell/daten/erstesBild'
import { handyPflichtMelden } from '@/shell/konto/handyPflicht'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, RAND } from '@/shell/masse'
import { F } from '@/shell/thema'
import { GEDULD_S, useNach } from '@/shell/useNach'
import { linkMerken, linkNehmen, linkZiel } from '@/shell/wege/mitgebracht'
import { AnfangMerken } from './AnfangMerken'
import { BrauchtVerbindung, LANGE_S } from './BrauchtVerbindung'
import { weiterleitung } from './weiterleitung'

const Angemeldet = lazy(async () => {
  await erstesBild()
  return { default: (await import('./Angemeldet')).Angemeldet }
})
const EinladungNachInstallation = lazy(async () => ({
  default: (await import('@/promoter/installation/EinladungNachInstallation')).EinladungNachInstallation,
}))
const TeilenEmpfang = lazy(async () => ({ default: (await import('./TeilenEmpfang')).TeilenEmpfang }))

const HANDY_FENSTER_MS = 30_000

/** Holds the screens back until the account is known, and every member where it allows them to be. */
export function Tor({ children }: { children: ReactNode }) {
  const { bereit, token, me } = useKonto()
  const segmente: string[] = useSegments()

  useHandyPflicht(segmente[0])
  useMitgebracht(bereit, token, segmente)

  useEffect(() => {
    const ziel = bereit ? weiterleitung(token, me, segmente) : null
    if (!ziel) return
    // Whoever signs in next must not find the screens of the one before behind theirs.
    if (!token && router.canDismiss()) router.dismissAll()
    router.replace(ziel)
  }, [bereit, token, me, segmente])

  if (!bereit) return <Warten />
  return (
    <>
      {children}
      <AnfangMerken />
      {KANN_KOMMEN ? (
        <Suspense>
          <TeilenEmpfang segment={segmente[0]} />
        </Suspense>
      ) : null}
      <Suspense>
        {token ? <Angemeldet token={token} /> : INSTALLIERT ? <EinladungNachInstallation /> : null}
      </Suspense>
    </>
  )
}

/** Most accounts are there before a sign of waiting would do more than flicker. */
const Warten = () => (
  <View style={[stil.warten, { backgroundColor: F.nacht }]}>
    {useNach(GEDULD_S) ? <ActivityIndicator color={F.korall} /> : null}
    {useNach(LANGE_S) ? <BrauchtVerbindung /> : null}
  </View>
)

/**
 * A link opened before its opener is in the app, or a friend's, which leads newcomers to the sign-up, is followed once
 * nothing stands before it any more.
 */
function useMitgebracht(bereit: boolean, token: string, segmente: string[]) {
  const adresse = useUnstableGlobalHref()
  const gesehen = useRef('')
  const daheim = bereit && token !== '' && segmente[0] === '(tabs)'

  useEffect(() => {
    // Who signs out stays at an address that was theirs alone.
    if (!bereit || adresse === gesehen.current) return
    gesehen.current = adresse
    const ziel = token && segmente[0] !== '(auth)' ? null : linkZiel(segmente, adresse)
    if (ziel) linkMerken(ziel)
  }, [bereit, token, segmente, adresse])

  useEffect(() => {
    if (daheim) linkNehmen().then((ziel) => ziel && router.push(ziel))
  }, [daheim])
}

/** Opens the phone confirmation when the back end asks for it, at most once in a while. */
function useHandyPflicht(segment: string | undefined) {
  const offen = useRef(segment)
  const zuletzt = useRef(Number.NEGATIVE_INFINITY)
  // Whoever has closed it and tries again means to have it.
  if (offen.current === 'handy-bestaetigen' && segment !== offen.current)
    zuletzt.current = Number.NEGATIVE_INFINITY
  offen.current = segment

  useEffect(() => {
    handyPflichtMelden(() => {
      if (offen.current === 'handy-bestaetigen' || Date.now() - zuletzt.current < HANDY_FENSTER_MS) return
      zuletzt.current = Date.now()
      router.push('/handy-bestaetigen')
    })
    return () => handyPflichtMelden(null)
  }, [])
}

const stil = StyleSheet.create({
  warten: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: ABSTAND.l, padding: RAND },
})
