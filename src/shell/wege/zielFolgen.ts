import { type Href, router } from 'expo-router'
import { webseiteZeigen } from '@/platform/app/webseite'
import { bleibend } from './bleibend'
import { portalOeffnen } from './portalOeffnen'
import type { Ziel } from './zielInApp'

/** Leads to where a link of the back end points. */
export async function zielFolgen(ziel?: Ziel): Promise<void> {
  if (!ziel) return
  if ('portal' in ziel) return portalOeffnen(ziel.portal, true)
  if ('web' in ziel) return webseiteZeigen(ziel.web).catch(() => undefined)
  gehenNach(ziel.ort)
}

/**
 * From outside any screen. Tabs lie below everything else: the way back to them leaves no second set on top. During a
 * call it does, as the call ends with its screen.
 */
export function gehenNach(ort: Href): void {
  const reiter = String(typeof ort === 'string' ? ort : ort.pathname).startsWith('/(tabs)')
  if (reiter && !bleibend.ort()) router.dismissTo(ort)
  else router.navigate(ort)
}
