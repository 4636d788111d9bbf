import { router, useSegments } from 'expo-router'
import { type ReactNode, useEffect, useRef } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { GeraetAnfrageHost } from '@/auth/geraet/GeraetAnfrageHost'
import { BioAngebot } from '@/auth/schluessel/BioAngebot'
import { KontoFrage } from '@/auth/zusammenfuehren/KontoFrage'
import { ZusammenfuehrenHost } from '@/auth/zusammenfuehren/ZusammenfuehrenHost'
import { AnrufEingang } from '@/calls/eingang/AnrufEingang'
import { EinladungNachInstallation } from '@/promoter/installation/EinladungNachInstallation'
import { DarstellungSync } from '@/shell/aussehen/DarstellungSync'
import { handyPflichtMelden } from '@/shell/konto/handyPflicht'
import { useKonto } from '@/shell/konto/KontoProvider'
import { F } from '@/shell/thema'
import { steht } from '@/shell/wege/steht'
import { AnfangMerken } from './AnfangMerken'
import { weiterleitung } from './weiterleitung'

const HANDY_FENSTER_MS = 30_000

/** Holds the screens back until the account is known, and every member where it allows them to be. */
export function Tor({ children }: { children: ReactNode }) {
  const { bereit, token, me } = useKonto()
  const segmente: string[] = useSegments()

  useHandyPflicht(segmente[0])

  useEffect(() => {
    const ziel = bereit ? weiterleitung(token, me, segmente) : null
    if (!ziel) return
    // Whoever signs in next must not find the screens of the one before behind theirs.
    if (!token && router.canDismiss()) router.dismissAll()
    router.replace(ziel)
  }, [bereit, token, me, segmente])

  if (!bereit) {
    return (
      <View style={[stil.warten, { backgroundColor: F.nacht }]}>
        <ActivityIndicator color={F.korall} />
      </View>
    )
  }
  return (
    <>
      {children}
      <AnfangMerken />
      {token ? (
        <>
          <DarstellungSync />
          <KontoFrage token={token} />
          <ZusammenfuehrenHost />
          <GeraetAnfrageHost token={token} />
          <BioAngebot token={token} />
          <AnrufEingang token={token} />
        </>
      ) : (
        <EinladungNachInstallation />
      )}
    </>
  )
}

/** Opens the phone confirmation when the back end asks for it, at most once in a while. */
function useHandyPflicht(segment: string | undefined) {
  const offen = useRef(segment)
  offen.current = segment

  useEffect(() => {
    let zuletzt = Number.NEGATIVE_INFINITY
    handyPflichtMelden(() => {
      if (
        !steht('/handy-bestaetigen') ||
        offen.current === 'handy-bestaetigen' ||
        Date.now() - zuletzt < HANDY_FENSTER_MS
      )
        return
      zuletzt = Date.now()
      router.push('/handy-bestaetigen')
    })
    return () => handyPflichtMelden(null)
  }, [])
}

const stil = StyleSheet.create({
  warten: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
