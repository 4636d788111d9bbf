import type { Me } from '../../../src/shell/typen'
import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'

const WERTE: readonly Me['sichtbarkeit'][] = ['oeffentlich', 'anonym', 'verborgen']

/** Whom the member is suggested to, and whether others find them by their name. */
export const sichtbarkeit = modul()

sichtbarkeit.put('/me/suche', async (c) => {
  const gewuenscht = (await koerper<Pick<Me, 'sichtbarkeit'>>(c)).sichtbarkeit
  const neu = WERTE.find((einer) => einer === gewuenscht)
  if (!neu) throw new Abweisung(400, t('abw.sichtbarkeit', 'Diese Auswahl gibt es nicht.'))
  c.get('ich').konto.sichtbarkeit = neu
  return c.json({ sichtbarkeit: neu })
})
