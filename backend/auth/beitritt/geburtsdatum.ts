import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { geburtsdatumLesen } from '../konto/geburtsdatum'

/** The birth date that a new account still lacks. */
export const geburtsdatum = modul()

geburtsdatum.put('/me/geburtsdatum', async (c) => {
  const ich = c.get('ich')
  const { birth_date } = await koerper<{ birth_date: string }>(c)
  if (!ich.konto.geburt_offen && ich.geburtsdatum !== birth_date) {
    throw new Abweisung(409, t('abw.datum_fest', 'Dein Geburtsdatum steht schon fest.'))
  }
  const datum = geburtsdatumLesen(birth_date, { zustand: c.get('zustand'), ich })
  ich.geburtsdatum = datum
  ich.konto.geburt_offen = false
  return c.json({ ok: true })
})
