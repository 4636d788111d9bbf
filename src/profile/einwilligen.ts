import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import type { Einwilligung } from '@/texts/kennungen/einwilligungen'
import type { Einwilligungen } from './typen'

/** Before a feature that needs it: the member agrees by using it, once. */
export async function einwilligen(zweck: Einwilligung): Promise<void> {
  const erteilt = await api<Einwilligungen>('/me/consents')
  if (!erteilt[zweck]) await api(pfad`/me/consents/${zweck}`, 'PUT', { version: 'v1' })
}
