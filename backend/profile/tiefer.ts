import { geaendert } from '../../src/profile/geaendert'
import type { TieferStand } from '../../src/profile/typen'
import { eintrag } from '../../src/shell/eintrag'
import { TIEFERE_FRAGEN, type TiefereFrage } from '../../src/texts/kennungen/tiefereFragen'
import { Abweisung } from '../Abweisung'
import { suchtLiebe } from '../rooms/liebe'
import { t } from '../texte'
import { koerper, modul, type Ruf } from '../umgebung'
import { aenderungLesen } from './aenderungLesen'
import { meins } from './meinProfil'

/** A few personal questions, offered until they are answered or skipped. */
export const tiefer = modul()

/** Only for whoever looks for love. */
const LIEBE: readonly TiefereFrage[] = [
  'tempo',
  'zuneigung',
  'liebe',
  'gelernt',
  'zeit_zweit',
  'treue',
  'sonntag_zweit',
]

function stand(c: Ruf): TieferStand {
  const { angaben, uebersprungen = [] } = meins(c)
  const liebe = suchtLiebe(c.get('zustand'), c.get('ich').id)
  const offen = (Object.keys(TIEFERE_FRAGEN) as TiefereFrage[])
    .filter((id) => liebe || !LIEBE.includes(id))
    .filter((id) => !angaben.tiefer?.[id] && !uebersprungen.includes(id))
  return {
    vorschlaege: offen.map((id) => {
      const { max, optionen } = TIEFERE_FRAGEN[id]
      return { id, art: max === 1 ? 'einzel' : 'mehrfach', optionen, max }
    }),
  }
}

tiefer.get('/me/tiefer', (c) => c.json(stand(c)))

tiefer.put('/me/tiefer', async (c) => {
  const profil = meins(c)
  const {
    id,
    ueberspringen,
    w,
    t: tief,
    s,
  } = await koerper<Record<'id' | 'ueberspringen' | 'w' | 't' | 's', unknown>>(c)
  if (typeof id !== 'string' || !eintrag(TIEFERE_FRAGEN, id))
    throw new Abweisung(404, t('abw.frage', 'Diese Frage gibt es nicht.'))
  if (ueberspringen === true) {
    profil.uebersprungen = [...(profil.uebersprungen ?? []), id]
  } else {
    profil.angaben = geaendert(
      profil.angaben,
      aenderungLesen({ tiefer: { [id]: { w, t: tief, s } } }, profil.angaben),
    )
  }
  return c.json(stand(c))
})
