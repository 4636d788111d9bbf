import type { RaumMatching } from '../../../src/discover/typen'
import { Abweisung } from '../../Abweisung'
import { text, wahr } from '../../lesen'
import { raeumeVon } from '../../rooms/angekreuzt'
import { privatesIn } from '../../rooms/themen'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { deckVon } from '../deck'
import { freigegeben } from './privates'

/** Lets a private room count among everybody too. */
export const raumMatching = modul()

raumMatching.get('/me/raum-matching', (c) => c.json(stand(c.get('zustand'), c.get('ich').id)))

raumMatching.put('/me/raum-matching', async (c) => {
  const { raum, an, bestaetigt } = await koerper<{ raum: string; an: boolean; bestaetigt: boolean }>(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const welcher = text(raum)
  if (!privateVon(zustand, ich).some((einer) => einer.raum === welcher)) {
    throw new Abweisung(404, t('abw.nicht_im_raum', 'In diesem Raum bist du nicht.'))
  }
  if (wahr(an) && !wahr(bestaetigt)) {
    throw new Abweisung(400, t('abw.bestaetigen', 'Das braucht zuerst dein Ja.'))
  }
  const deck = deckVon(zustand, ich)
  const andere = deck.privat.filter((einer) => einer !== welcher)
  deck.privat = wahr(an) ? [...andere, welcher] : andere
  return c.json(stand(zustand, ich))
})

const stand = (zustand: Zustand, ich: string): RaumMatching => ({ raeume: privateVon(zustand, ich) })

function privateVon(zustand: Zustand, ich: string) {
  const an = freigegeben(zustand, ich)
  return raeumeVon(zustand, ich).flatMap((raum) => {
    const art = privatesIn(raum)
    return art ? [{ raum, art, an: an.includes(raum) }] : []
  })
}
