import { Stack } from 'expo-router'
import { NeueFarben } from '@/shell/aussehen/NeueFarben'

export function AuthLayout() {
  return (
    <Stack
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <NeueFarben>{children}</NeueFarben>}
    />
  )
}
