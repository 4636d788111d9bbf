import type { Geschlecht, GeschlechtStand } from '../../../src/profile/typen'
import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'

const WAEHLBAR: readonly Geschlecht[] = ['frau', 'mann', 'andere']

export const geschlecht = modul()

geschlecht.get('/me/geschlecht', (c) => c.json(stand(c)))

geschlecht.post('/me/geschlecht', async (c) => {
  const { antwort } = await koerper<{ antwort: string }>(c)
  const ich = c.get('ich')
  if (antwort !== 'stimmt' && antwort !== ich.geschlecht) {
    const neu = WAEHLBAR.find((eines) => eines === antwort)
    if (!neu) throw new Abweisung(400, t('abw.geschlecht', 'Diese Antwort gibt es nicht.'))
    if (ich.geschlecht_geaendert) {
      throw new Abweisung(403, t('abw.geschlecht_support', 'Weitere Änderungen gehen nur über den Support.'))
    }
    // The first answer is none that could have been changed.
    ich.geschlecht_geaendert = ich.geschlecht !== ''
    ich.geschlecht = neu
  }
  delete ich.geschlecht_frage
  return c.json(stand(c))
})

function stand(c: Ruf): GeschlechtStand {
  const { geschlecht, geschlecht_frage = false, geschlecht_geaendert = false } = c.get('ich')
  return {
    gender: WAEHLBAR.find((eines) => eines === geschlecht) ?? null,
    frage_offen: geschlecht_frage,
    darf_aendern: !geschlecht_geaendert,
    waehlbar: WAEHLBAR,
  }
}
