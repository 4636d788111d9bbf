import type { AbzeichenStand } from '../../../src/profile/typen'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { istSprache } from '../../../src/texts/sprachen'
import { Abweisung } from '../../Abweisung'
import { inSprache, t } from '../../texte'
import { modul } from '../../umgebung'
import { BILDER, bildMalen } from './bilder'
import { verdient } from './verdient'

/** What a member has earned by using the app, and what comes next. */
export const abzeichen = modul()

abzeichen.get('/me/abzeichen', (c) => {
  const ich = c.get('ich')
  const lang = c.req.query('lang')
  const alle = inSprache(istSprache(lang) ? lang : ich.konto.language, () => verdient(c.get('zustand'), ich))
  const gruppen: AbzeichenStand['gruppen'] = {}
  for (const { gruppe, seit, ...eines } of alle) {
    gruppen[gruppe] ??= []
    gruppen[gruppe].push({
      ...eines,
      bild: `/abzeichen/${eines.id}.png`,
      ...(seit && { seit: serverZeit(seit) }),
    })
  }
  return c.json<AbzeichenStand>({ gruppen })
})

/** The same for everyone: no token needed. */
abzeichen.get('/abzeichen/:datei', async (c) => {
  const id = c.req.param('datei').replace(/\.png$/, '')
  if (!Object.hasOwn(BILDER, id)) throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  return c.body(new Uint8Array(await bildMalen(id)), 200, {
    'Content-Type': 'image/png',
    'Cache-Control': 'public, max-age=86400',
  })
})
