import { leitung } from '../daten/leitung'
import { neuerAusgang } from './neuerAusgang'
import { schicken } from './schicken'

/** All that this device has to send, in whatever screen it began. */
export const ausgang = neuerAusgang(schicken)

leitung.hoeren(ausgang.wecken)
