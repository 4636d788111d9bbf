import { demoRunden } from '../saat/runden'
import type { Teil } from '../Teil'
import { gruppen } from './gruppen'
import { raeume } from './raeume'
import { raumchats } from './raumchats'

/** Rooms and groups of friends. Their chats lie with all the others. */
export const rooms: Teil = { routen: [raeume, raumchats, gruppen], demo: demoRunden }
