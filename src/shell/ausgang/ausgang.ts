/*
 * Builds an outbox from its calls to the back end, and lets `leitung` wake it.
 */
import type { ApiFehler } from '../daten/ApiFehler'
import { api } from '../daten/api'
import { leitung } from '../daten/leitung'
import { gehoert, kennt } from '../daten/senden/kenntnis'
import { gleiche } from './gleiche'
import { neuerAusgang } from './neuerAusgang'
import { schicken } from './schicken'

async function erreichen(token: string): Promise<void> {
  // A refusal has a status and so proves the back end reachable; without one the error goes on.
  await api('/me', 'GET', undefined, { token }).catch((fehler: ApiFehler) => {
    if (!fehler.status) throw fehler
  })
}

async function zaehltNamen(token: string): Promise<boolean> {
  // `kennt` needs a reply to go by.
  if (!gehoert()) await erreichen(token)
  return kennt('X-Velun-Vorgang')
}

/** All that this device has to send, in whatever screen it began. */
export const ausgang = neuerAusgang({ schicken, erreichen, zaehltNamen, gleiche })

leitung.hoeren(ausgang.wecken)
