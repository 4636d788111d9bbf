import type { Vorschlag } from '../../src/discover/typen'
import { eintrag } from '../../src/shell/eintrag'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { gemeinter, personWeg } from '../friends/person'
import { nurLesen } from '../lager/beobachten'
import { text, wahr } from '../lesen'
import { themaVon } from '../rooms/themen'
import { draussen } from '../rooms/themenraum'
import { aufDemRadar } from '../rooms/wahl'
import { t } from '../texte'
import { koerper, modul, type Ruf } from '../umgebung'
import { antwortenVon, deckVon } from './deck'
import { kandidaten } from './kandidaten'
import { imRaum, trifftImRaum } from './raum/raum'
import { fuerDich, nochZu } from './seite'
import { geschlossen, inDerNaehe, umkreis, vomRadar } from './umkreis'
import { alsKandidat, vorschlag } from './vorschlag'
import { neuMischen } from './wischen/wischen'
import { neueFuer } from './zeigbar'

/** Who is there to be met. */
export const entdecken = modul()

entdecken.get('/me/fuer-dich', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const { modus, cursor, neu } = c.req.query()
  const raum = meinRaum(c)
  bremsen(c, 'entdecken', 600)
  if (neu === 'true' && ich.konto.is_test) {
    neuMischen(c)
    deckVon(zustand, ich.id).auswahl.tag = ''
  }
  return c.json(fuerDich(c.get('lager'), ich, { modus, cursor, raum }))
})

/** Somebody who is not in the deck just now, such as one of those around. */
entdecken.get('/me/fuer-dich/:user', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const { id } = gemeinter(c, c.req.param('user'))
  bremsen(c, 'entdecken', 600)
  if (nochZu(zustand, c.get('ich')) || !neueFuer(zustand, ich)(id)) throw personWeg()
  return c.json<Vorschlag>(vorschlag(c.get('lager'), ich, alsKandidat(zustand, ich, id)))
})

entdecken.get('/me/umkreis', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const raum = meinRaum(c)
  bremsen(c, 'umkreis', 200)
  const zu = nochZu(zustand, c.get('ich'))
  if (zu) return c.json(geschlossen(zu.grund))
  if (!aufDemRadar(zustand, ich)) return c.json(vomRadar())
  const antworten = nurLesen(antwortenVon(zustand, ich))
  const [nahe, hier] = [inDerNaehe(zustand, ich), trifftImRaum(zustand, ich, raum)]
  // Whoever has had an answer would take the place of somebody new.
  const leute = kandidaten(
    zustand,
    ich,
    (id) => !antworten[id] && nahe(id) && hier(id) && aufDemRadar(zustand, id),
  )
  return c.json(umkreis(zustand, ich, leute))
})

entdecken.put('/me/angebote-im-stapel', async (c) => {
  const { an } = await koerper<{ an: boolean }>(c)
  deckVon(c.get('zustand'), c.get('ich').id).ohneAngebote = !wahr(an)
  return c.json({ ok: true })
})

entdecken.post('/me/wisch-verborgen', async (c) => {
  const { ref } = await koerper<{ art: string; ref: string }>(c)
  const zustand = c.get('zustand')
  const deck = deckVon(zustand, c.get('ich').id)
  const id = text(ref)
  if (!eintrag(zustand.partner.betriebe, id))
    throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  if (!deck.verborgen.includes(id)) deck.verborgen = [...deck.verborgen, id]
  return c.json({ ok: true })
})

/** Who is in a room is for those in it. */
function meinRaum(c: Ruf): string | undefined {
  const raum = c.req.query('raum')
  if (!raum || imRaum(c.get('zustand'), c.get('ich').id, raum)) return raum
  if (themaVon(raum)) throw draussen(c.get('zustand'), c.get('ich'), raum)
  throw new Abweisung(403, t('abw.nicht_im_raum', 'In diesem Raum bist du nicht.'))
}
