import { Stack } from 'expo-router'
import { F } from '@/shell/thema'

export function AuthLayout() {
  return <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: F.nacht } }} />
}
