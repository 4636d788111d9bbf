import { geaendert } from '../../src/profile/geaendert'
import type { TieferStand } from '../../src/profile/typen'
import { TIEFERE_FRAGEN, type TiefereFrage } from '../../src/texts/kennungen/tiefereFragen'
import { Abweisung } from '../Abweisung'
import { eintrag } from '../finden'
import { type Anfrage, angemeldet, koerper, modul } from '../umgebung'
import { aenderungLesen } from './aenderungLesen'
import { meinProfil } from './meinProfil'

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

function stand(c: Anfrage): TieferStand {
  const { angaben, dating_raum, uebersprungen = [] } = meinProfil(c.get('zustand'), c.get('ich').id)
  const offen = (Object.keys(TIEFERE_FRAGEN) as TiefereFrage[])
    .filter((id) => dating_raum || !LIEBE.includes(id))
    .filter((id) => !angaben.tiefer?.[id] && !uebersprungen.includes(id))
  return {
    vorschlaege: offen.map((id) => {
      const { max, optionen } = TIEFERE_FRAGEN[id]
      return { id, art: max === 1 ? 'einzel' : 'mehrfach', optionen, max }
    }),
  }
}

tiefer.get('/me/tiefer', angemeldet, (c) => c.json(stand(c)))

tiefer.put('/me/tiefer', angemeldet, async (c) => {
  const meins = meinProfil(c.get('zustand'), c.get('ich').id)
  const { id, ueberspringen, w, t, s } =
    await koerper<Record<'id' | 'ueberspringen' | 'w' | 't' | 's', unknown>>(c)
  if (typeof id !== 'string' || !eintrag(TIEFERE_FRAGEN, id))
    throw new Abweisung(404, 'Diese Frage gibt es nicht.')
  if (ueberspringen === true) {
    meins.uebersprungen = [...(meins.uebersprungen ?? []), id]
  } else {
    meins.angaben = geaendert(meins.angaben, aenderungLesen({ tiefer: { [id]: { w, t, s } } }, meins.angaben))
  }
  return c.json(stand(c))
})
