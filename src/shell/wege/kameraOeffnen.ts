import { router } from 'expo-router'

/** Opens the camera, for one person where one is given: what it takes then goes straight to them. */
export function kameraOeffnen(an?: string): void {
  router.push(an ? { pathname: '/kamera', params: { an } } : '/kamera')
}
