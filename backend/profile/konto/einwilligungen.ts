import type { Einwilligungen, Widerrufsfolgen } from '../../../src/profile/typen'
import { EINWILLIGUNGEN, type Einwilligung } from '../../../src/texts/kennungen/einwilligungen'
import { Abweisung } from '../../Abweisung'
import { angekreuzte } from '../../rooms/angekreuzt'
import { einwilligungFuer, THEMENTABELLE } from '../../rooms/themen'
import { themaVergessen } from '../../rooms/verlassen'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import { selfieVergessen } from '../echtheit/stand'
import { meins } from '../meinProfil'
import { zustimmen } from '../zustimmen'

/** What the member agrees to, purpose by purpose. */
export const einwilligungen = modul()

const stand = (c: Ruf): Einwilligungen =>
  Object.fromEntries(EINWILLIGUNGEN.map((zweck) => [zweck, meins(c).einwilligungen[zweck] !== undefined]))

function zweckLesen(c: Ruf): Einwilligung {
  const zweck = EINWILLIGUNGEN.find((einer) => einer === c.req.param('zweck'))
  if (!zweck) throw new Abweisung(404, t('abw.einwilligung', 'Diese Einwilligung gibt es nicht.'))
  return zweck
}

/** The rooms that the member leaves with this withdrawal. */
const raeume = (c: Ruf, zweck: Einwilligung): string[] =>
  angekreuzte(c.get('zustand'), c.get('ich').id).filter((raum) => einwilligungFuer(raum) === zweck)

einwilligungen.get('/me/consents', (c) => c.json(stand(c)))

einwilligungen.get('/me/consents/folgen', (c) =>
  c.json<Widerrufsfolgen>(
    Object.fromEntries(
      EINWILLIGUNGEN.map((zweck) => [zweck, raeume(c, zweck)] as const).filter(([, themen]) => themen.length),
    ),
  ),
)

einwilligungen.put('/me/consents/:zweck', async (c) => {
  const { version } = await koerper<{ version: string }>(c)
  if (typeof version !== 'string' || !/^[\w.-]{1,20}$/.test(version)) {
    throw new Abweisung(400, t('abw.einwilligung_fassung', 'Diese Fassung der Einwilligung gibt es nicht.'))
  }
  zustimmen(meins(c), zweckLesen(c), version)
  return c.json(stand(c))
})

einwilligungen.delete('/me/consents/:zweck', (c) => {
  const zweck = zweckLesen(c)
  if (zweck === 'agb_datenschutz') {
    throw new Abweisung(409, t('abw.agb_bleiben', 'AGB und Datenschutz gelten, solange du ein Konto hast.'))
  }
  // Also what was written in a room that the member has left since.
  for (const raum of Object.keys(THEMENTABELLE)) {
    if (einwilligungFuer(raum) === zweck) themaVergessen(c.get('zustand'), c.get('ich').id, raum)
  }
  delete meins(c).einwilligungen[zweck]
  // What was told under it goes with it.
  if (zweck === 'sensibel') delete c.get('zustand').discover.geschuetzt[c.get('ich').id]
  if (zweck === 'standort') delete meins(c).standort?.wo
  if (zweck === 'kontakte') delete c.get('zustand').friends.kontaktschluessel[c.get('ich').id]
  if (zweck === 'biometrie') selfieVergessen(c.get('zustand'), c.get('lager').dateien, c.get('ich'))
  return c.json(stand(c))
})
