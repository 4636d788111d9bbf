import type { Href } from 'expo-router'
import offen from '@/shell/wege/gemacht/offen.json'

/** Groups such as "(tabs)" may be left out of an address. */
const ohneGruppen = (route: string) => route.replace(/\/\([^)]*\)/g, '')

const OHNE_SCREEN = new Set(offen.map(ohneGruppen))

/**
 * Whether a route has its screen yet. Every way to a screen asks first, so that nobody is led to an empty one.
 * A route with values in it is named by its pattern: `{ pathname: '/kontakt/[id]', params }`.
 */
export function steht(ort: Href): boolean {
  const route = typeof ort === 'string' ? ort : ort.pathname
  return !OHNE_SCREEN.has(ohneGruppen(route.replace(/[?#].*/, '')))
}
