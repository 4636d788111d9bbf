import { Stack } from 'expo-router'
import { use } from 'react'
import { NeueFarben } from '@/shell/NeueFarben'
import { ThemaCtx } from '@/shell/ThemaCtx'
import { F } from '@/shell/thema'

export function AuthLayout() {
  use(ThemaCtx)
  return (
    <Stack
      screenOptions={{ headerShown: false, contentStyle: { backgroundColor: F.nacht } }}
      screenLayout={({ children }) => <NeueFarben>{children}</NeueFarben>}
    />
  )
}
