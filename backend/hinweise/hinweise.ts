import type { ServerHinweis } from '../../src/mitteilungen/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { wahr } from '../lesen'
import { meins } from '../profile/meinProfil'
import { zustimmen } from '../profile/zustimmen'
import { tagUm } from '../tage'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import { mitStand } from './raumwahl'

/** A notice as the team has put it up, for one member or for all. */
export interface Gestellt {
  hinweis: Omit<ServerHinweis, 'id'>
  fuer?: string
}

export const hinweise = modul()

hinweise.get('/me/hinweise', (c) => {
  const zustand = c.get('zustand')
  const { alle, beantwortet, vertagt } = zustand.hinweise
  const { id: ich } = c.get('ich')
  const offene = Object.entries(alle).filter(
    ([id, { fuer = ich }]) => fuer === ich && !beantwortet[ich]?.[id] && vertagt[ich]?.[id] !== tagUm(),
  )
  return c.json<{ hinweise: ServerHinweis[] }>({
    hinweise: offene.map(([id, { hinweis }]) => ({ id, ...mitStand(zustand, ich, hinweis) })),
  })
})

hinweise.post('/me/hinweise/:id/gelesen', async (c) => {
  const { bestaetigt } = await koerper<{ bestaetigt: boolean; knopf: boolean }>(c)
  const { beantwortet } = c.get('zustand').hinweise
  const ich = c.get('ich')
  const id = c.req.param('id')
  const hinweis = gestellter(c, id)
  // Closed without the tick, an important one has not been answered.
  if (hinweis.art === 'wichtig' && !wahr(bestaetigt)) return c.json({ ok: true })
  const [, version] = /^agb:([\w.-]{1,20})$/.exec(hinweis.annahme ?? '') ?? []
  if (version) zustimmen(meins(c), 'agb_datenschutz', version)
  beantwortet[ich.id] = { ...beantwortet[ich.id], [id]: jetzt() }
  return c.json({ ok: true })
})

/** A notice that is put up for this member. */
export function gestellter(c: Ruf, id: string): Gestellt['hinweis'] {
  const ich = c.get('ich').id
  const { hinweis, fuer = ich } = eintrag(c.get('zustand').hinweise.alle, id) ?? {}
  if (hinweis && fuer === ich) return hinweis
  throw new Abweisung(404, t('abw.hinweis', 'Diesen Hinweis gibt es nicht mehr.'))
}
