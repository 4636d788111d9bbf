import { Redirect } from 'expo-router'
import { useStartziel } from './useStartziel'

export function Start() {
  const ziel = useStartziel()
  return ziel ? <Redirect href={ziel} /> : null
}
