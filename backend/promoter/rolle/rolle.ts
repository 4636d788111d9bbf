import type { Rolle } from '../../../src/promoter/rolle/typen'
import { Abweisung } from '../../Abweisung'
import { wahr } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import { KUENDIGUNG_AN } from './kuendigung'
import { rolle as rolleFuer } from './stand'

/** Whether a member is a customer, a promoter or both. */
export const rolle = modul()

const stand = (c: Ruf): Required<Rolle> => rolleFuer(c.get('zustand'), c.get('ich'), KUENDIGUNG_AN)

rolle.get('/me/rolle', (c) => c.json(stand(c)))

rolle.put('/me/rolle/pause', async (c) => {
  const pausiert = wahr((await koerper<{ pausiert: boolean }>(c)).pausiert)
  const { promoter, schritte } = stand(c)
  const meine = c.get('zustand').promoterrollen[c.get('ich').id]
  // The reply to the first try may have been lost.
  if (!meine || promoter !== (pausiert ? 'pausiert' : 'aktiv')) {
    if (!meine || !schritte.includes(pausiert ? 'pausieren' : 'fortsetzen')) {
      throw new Abweisung(409, t('abw.rolle', 'Das geht gerade nicht: Deine Rolle hat sich geändert.'))
    }
    Object.assign(meine, { stand: pausiert ? 'pausiert' : 'aktiv', seit: jetzt() })
  }
  return c.json(stand(c))
})
