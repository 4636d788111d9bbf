import type { Einwilligungen } from '../../src/profile/typen'
import { EINWILLIGUNGEN, type Einwilligung } from '../../src/texts/kennungen/einwilligungen'
import { Abweisung } from '../Abweisung'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { type Anfrage, koerper, modul } from '../umgebung'
import { meins } from './meinProfil'

/** What the member agrees to, purpose by purpose. */
export const einwilligungen = modul()

const stand = (c: Anfrage): Einwilligungen =>
  Object.fromEntries(EINWILLIGUNGEN.map((zweck) => [zweck, meins(c).einwilligungen[zweck] !== undefined]))

function zweckLesen(c: Anfrage): Einwilligung {
  const zweck = EINWILLIGUNGEN.find((einer) => einer === c.req.param('zweck'))
  if (!zweck) throw new Abweisung(404, t('abw.einwilligung', 'Diese Einwilligung gibt es nicht.'))
  return zweck
}

einwilligungen.get('/me/consents', (c) => c.json(stand(c)))

/** The rooms that the member leaves with each withdrawal; none while no room asks for a consent. */
einwilligungen.get('/me/consents/folgen', (c) => c.json({}))

einwilligungen.put('/me/consents/:zweck', async (c) => {
  const { version } = await koerper<{ version: string }>(c)
  if (typeof version !== 'string' || !/^[\w.-]{1,20}$/.test(version)) {
    throw new Abweisung(400, t('abw.einwilligung_fassung', 'Diese Fassung der Einwilligung gibt es nicht.'))
  }
  meins(c).einwilligungen[zweckLesen(c)] = { version, seit: jetzt() }
  return c.json(stand(c))
})

einwilligungen.delete('/me/consents/:zweck', (c) => {
  delete meins(c).einwilligungen[zweckLesen(c)]
  return c.json(stand(c))
})
