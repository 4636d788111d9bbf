import { QueryClientProvider } from '@tanstack/react-query'
import { DefaultTheme, Stack, ThemeProvider, useSegments } from 'expo-router'
import { StatusBar } from 'expo-status-bar'
import { useEffect, useSyncExternalStore } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { geduldigNachladen } from '@/platform/app/nachladen'
import { ausrichtungFestlegen } from '@/platform/ausrichtung'
import { fensterFaerben } from '@/platform/seite'
import { NeueFarben } from '@/shell/aussehen/NeueFarben'
import { ThemaCtx } from '@/shell/aussehen/ThemaCtx'
import { useThema } from '@/shell/aussehen/useThema'
import { abfragen } from '@/shell/daten/abfragen'
import { FrageHost } from '@/shell/fragen/FrageHost'
import { MeldenHost } from '@/shell/fragen/MeldenHost'
import { KontoProvider } from '@/shell/konto/KontoProvider'
import { nachgeladen, vorausladen } from '@/shell/nachgeladen'
import { F } from '@/shell/thema'
import { useNach } from '@/shell/useNach'
import { bleibend } from '@/shell/wege/bleibend'
import { alleTexte } from '@/texts/pakete'
import { naechsteSeitenLaden } from './ersteSeite'
import { FehlerGrenze } from './fehler/FehlerGrenze'
import { offeneRoute } from './fehler/route'
import { Tor } from './Tor'

const UpdateBalken = nachgeladen(async () => (await import('./neueVersion/UpdateBalken')).UpdateBalken)

const ZumAnruf = nachgeladen(async () => (await import('@/calls/eingang/ZumAnruf')).ZumAnruf)

// No first screen waits for these.
const VERSION_NACH_S = 5
const VORAUS_NACH_MS = 10_000

geduldigNachladen(alleTexte)

/** The frame around every screen. Whatever breaks in it, its boundary stays. */
export const Layout = () => (
  <FehlerGrenze>
    <Rahmen />
  </FehlerGrenze>
)

function Rahmen() {
  const { gelesen, thema, setzen, hell, akzent } = useThema()

  const route = useSegments().join('/')

  useEffect(() => offeneRoute.merken(route), [route])
  useEffect(ausrichtungFestlegen, [])
  useEffect(() => {
    const uhr = setTimeout(() => naechsteSeitenLaden().then(vorausladen), VORAUS_NACH_MS)
    return () => clearTimeout(uhr)
  }, [])
  useEffect(() => {
    if (gelesen) fensterFaerben(F.nacht, hell)
  }, [gelesen, hell])

  if (!gelesen) return null
  return (
    <ThemaCtx value={{ thema, setzen, hell, akzent }}>
      <SafeAreaProvider>
        <QueryClientProvider client={abfragen}>
          <KontoProvider>
            <StatusBar style={hell ? 'dark' : 'light'} />
            <NeueVersion />
            <LaufenderAnruf />
            <Tor>
              <Stapel />
            </Tor>
            <MeldenHost />
            <FrageHost />
          </KontoProvider>
        </QueryClientProvider>
      </SafeAreaProvider>
    </ThemaCtx>
  )
}

/** By itself, so that it draws nothing else as its time comes. */
const NeueVersion = () => (useNach(VERSION_NACH_S) ? <UpdateBalken /> : null)

const LaufenderAnruf = () =>
  useSyncExternalStore(bleibend.hoeren, bleibend.ort, bleibend.ort) ? <ZumAnruf /> : null

function Stapel() {
  'use no memo' // It outlives a change of colours, which the compiler doesn't see in F.
  // The ground of every screen, also seen while one takes another's place.
  const colors = { ...DefaultTheme.colors, background: F.nacht }
  return (
    <ThemeProvider value={{ ...DefaultTheme, colors }}>
      <Stack
        screenOptions={({ route }) => ({ headerShown: false, ...EIGENS[route.name as keyof typeof EIGENS] })}
        // A group holds a navigator of its own, which would forget its open screen.
        screenLayout={({ route, children }) =>
          route.name.startsWith('(') ? children : <NeueFarben>{children}</NeueFarben>
        }
      />
    </ThemeProvider>
  )
}

const AUF_SCHWARZ = { animation: 'fade', contentStyle: { backgroundColor: '#000' } } as const

/** How some screens come. None is listed in the stack itself: in another order than the files' it would begin twice. */
const EIGENS = {
  anruf: { gestureEnabled: false, animation: 'fade' },
  gruppenanruf: { animation: 'fade' },
  neu: { presentation: 'transparentModal', animation: 'fade' },
  'story/[user]': AUF_SCHWARZ,
  videos: AUF_SCHWARZ,
} as const
