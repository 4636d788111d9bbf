import type { Einwilligung } from '../../src/texts/kennungen/einwilligungen'
import { jetzt } from '../uhr'
import type { MeinProfil } from './typen'

/** The member agrees to this purpose, maybe in a newer version; when they first did stays known. */
export function zustimmen({ einwilligungen }: MeinProfil, zweck: Einwilligung, version: string): void {
  const bisher = einwilligungen[zweck]
  einwilligungen[zweck] = {
    version,
    seit: jetzt(),
    ...(bisher && { erstmals: bisher.erstmals ?? bisher.seit }),
  }
}

/** When somebody joined, which new terms don't change. */
export function beigetreten({ einwilligungen }: MeinProfil): number | undefined {
  const { erstmals, seit } = einwilligungen.agb_datenschutz ?? {}
  return erstmals ?? seit
}
