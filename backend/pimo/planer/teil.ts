import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { planer as planen } from './planen'
import type { Plan } from './typen'

const tabellen = {
  plaene: tabelle<Plan>({ id: '', gesagt: [], seit: 0, zone: 'Europe/Zurich' }, { wessen: { $: 'eigen' } }),
}

/** What members have in mind, until they confirm it. */
export const planer: Teil<typeof tabellen> = { tabellen, routen: [planen] }
