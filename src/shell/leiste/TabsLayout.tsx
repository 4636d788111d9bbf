import { Tabs } from 'expo-router/js-tabs'
import { use, useRef } from 'react'
import { REITER_ZURUECK } from '@/platform/reiterZurueck'
import { NeueFarben } from '../aussehen/NeueFarben'
import { ThemaCtx } from '../aussehen/ThemaCtx'
import { useKonto } from '../konto/KontoProvider'
import { nachgeladen } from '../nachgeladen'
import { F } from '../thema'
import { Leiste } from './Leiste'
import { NachDerLeiste } from './NachDerLeiste'
import { ALLE_REITER } from './reiterPlan'
import { useKameraZuerst } from './useKameraZuerst'

const EinfachFrage = nachgeladen(async () => (await import('../einfach/EinfachFrage')).EinfachFrage)
const LandFrage = nachgeladen(async () => (await import('../konto/LandFrage')).LandFrage)

/** The tab screens above their bar. Each has its route, whether or not the bar shows it to this member. */
export function TabsLayout() {
  'use no memo' // It outlives a change of colours, which the compiler doesn't see in F.
  // The ground of the tabs is drawn anew with each change of colours.
  use(ThemaCtx)
  useKameraZuerst()
  const { me } = useKonto()
  const steht = useRef(false)

  return (
    <>
      <NeueFarben>
        {me?.einfache_ansicht === null && !me.nur_promoter ? <EinfachFrage /> : null}
        {me?.land_frage ? <LandFrage frage={me.land_frage} /> : null}
      </NeueFarben>
      <Tabs
        backBehavior={REITER_ZURUECK}
        screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: F.nacht } }}
        screenLayout={({ children }) => (
          <NachDerLeiste steht={steht}>
            <NeueFarben>{children}</NeueFarben>
          </NachDerLeiste>
        )}
        tabBar={(leiste) => (
          <NeueFarben>
            <Leiste {...leiste} />
          </NeueFarben>
        )}
      >
        {ALLE_REITER.map((name) => (
          <Tabs.Screen key={name} name={name} />
        ))}
      </Tabs>
    </>
  )
}
