import type { Me } from '../../../src/shell/typen'
import { Abweisung } from '../../Abweisung'
import { istFirma } from '../../promoter/rolle/stand'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'

const WERTE: readonly Me['sichtbarkeit'][] = ['oeffentlich', 'anonym', 'verborgen']

/** Whom the member is suggested to, and whether others find them by their name. */
export const sichtbarkeit = modul()

sichtbarkeit.put('/me/suche', async (c) => {
  const { sichtbarkeit: gewuenscht } = await koerper<Pick<Me, 'sichtbarkeit'>>(c)
  const neu = WERTE.find((einer) => einer === gewuenscht)
  if (!neu) throw new Abweisung(400, t('abw.sichtbarkeit', 'Diese Auswahl gibt es nicht.'))
  const ich = c.get('ich')
  // Whoever only recommends the app becomes a customer by it.
  if (ich.konto.nur_promoter && neu === 'oeffentlich') kundeWerden(c)
  ich.konto.sichtbarkeit = neu
  return c.json({ sichtbarkeit: neu })
})

function kundeWerden(c: Ruf): void {
  const ich = c.get('ich')
  if (istFirma(c.get('zustand'), ich.id)) {
    throw new Abweisung(403, t('abw.firma_kunde', 'Ein Firmenkonto kann niemanden kennenlernen.'))
  }
  // Their sign-up left it out, and no suggestion does without it.
  if (!ich.geschlecht) throw new Abweisung(400, t('reg.geschlecht_f', 'Bitte wähle: Frau, Mann oder Divers.'))
  ich.konto.nur_promoter = false
}
