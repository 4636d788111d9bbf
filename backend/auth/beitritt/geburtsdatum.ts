import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { geburtsdatumLesen } from '../konto/geburtsdatum'

/** The birth date that a new account still lacks. */
export const geburtsdatum = modul()

geburtsdatum.put('/me/geburtsdatum', async (c) => {
  const ich = c.get('ich')
  const datum = geburtsdatumLesen((await koerper<{ birth_date: string }>(c)).birth_date)
  if (!ich.konto.geburt_offen && ich.geburtsdatum !== datum) {
    throw new Abweisung(409, t('abw.datum_fest', 'Dein Geburtsdatum steht schon fest.'))
  }
  ich.geburtsdatum = datum
  ich.konto.geburt_offen = false
  return c.json({ ok: true })
})
