import type { Radarwahl } from '../../src/rooms/typen'
import { wahr } from '../lesen'
import { koerper, modul, type Ruf } from '../umgebung'
import { aufDemRadar, nimmtVomRadar, wahlAendern } from './wahl'

/** Lets a member stay on the radar, although a room of theirs takes them off it. */
export const radar = modul()

radar.get('/me/raeume/radar', (c) => c.json(stand(c)))

radar.put('/me/raeume/radar', async (c) => {
  const { an } = await koerper<{ an: boolean }>(c)
  wahlAendern(c.get('zustand'), c.get('ich').id).radar = wahr(an)
  return c.json(stand(c))
})

const stand = (c: Ruf): Radarwahl => ({
  noetig: nimmtVomRadar(c.get('zustand'), c.get('ich').id),
  an: aufDemRadar(c.get('zustand'), c.get('ich').id),
})
