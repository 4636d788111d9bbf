import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { jetzt } from '../../uhr'
import type { Promoterrolle } from '../typen'
import { antraege } from './antraege'
import { rolle } from './rolle'

/** From a mere wish to a bar, which nobody gets around by a second account. */
const WEIT: readonly Promoterrolle['stand'][] = [
  'gewollt',
  'abgelehnt',
  'beendet',
  'beantragt',
  'ruhend',
  'pausiert',
  'aktiv',
  'gesperrt',
]

/** What members are to the programme; who has nothing to do with it has no record. */
const tabellen = tabelle<Promoterrolle>(
  { stand: 'gewollt', seit: 0 },
  {
    wessen: { $: 'eigen' },
    // Of two accounts the one that got further counts, as its code goes on.
    vereinen: (bleibt, geht) => {
      if (WEIT.indexOf(geht.stand) > WEIT.indexOf(bleibt.stand)) Object.assign(bleibt, geht)
    },
  },
)

export const promoterrollen: Teil<typeof tabellen> = {
  tabellen,
  routen: [rolle],
  // In older folders too, a code belongs to who is under contract.
  demo: ({ promoter, promoterrollen }) => {
    for (const wer of Object.values(promoter.codes.p)) {
      promoterrollen[wer] = { stand: 'aktiv', seit: jetzt(), vertrag: jetzt() }
    }
  },
  entwicklung: antraege,
}
