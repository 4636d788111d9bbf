import { zusagenFuer } from '../../src/rooms/raeume/zusagen'
import { Abweisung } from '../Abweisung'
import { text } from '../lesen'
import { angekreuzte, ankreuzen } from '../rooms/angekreuzt'
import { themaVon, warnt } from '../rooms/themen'
import { tagUm } from '../tage'
import { t } from '../texte'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { type Gestellt, gestellter } from './hinweise'

/** What members answer to a notice that offers rooms. */
export const raumwahl = modul()

raumwahl.post('/me/hinweise/raum', async (c) => {
  const { id, raum: welcher } = await koerper<{ id: string; raum: string }>(c)
  const raum = text(welcher)
  const thema = themaVon(raum)
  const angeboten = gestellter(c, text(id)).auswahl?.optionen.some((option) => option.raum === raum)
  // What asks for consent first is ticked in the rooms themselves.
  if (!angeboten || !thema || zusagenFuer({ ...thema, warn: warnt(thema) }).length) {
    throw new Abweisung(404, t('abw.raum_weg', 'Diesen Raum gibt es nicht (mehr).'))
  }
  ankreuzen(c.get('zustand'), c.get('ich').id, raum)
  return c.json({ fragen: thema.fragen.length > 0 })
})

/** Asks again on another day. */
raumwahl.post('/me/hinweise/spaeter', async (c) => {
  const id = text((await koerper<{ id: string }>(c)).id)
  gestellter(c, id)
  const { vertagt } = c.get('zustand').hinweise
  const ich = c.get('ich').id
  vertagt[ich] = { ...vertagt[ich], [id]: tagUm() }
  return c.json({ ok: true })
})

/** The notice with the rooms as the member is in them by now. */
export function mitStand(zustand: Zustand, ich: string, hinweis: Gestellt['hinweis']): Gestellt['hinweis'] {
  const { auswahl } = hinweis
  if (!auswahl) return hinweis
  const meine = angekreuzte(zustand, ich)
  const optionen = auswahl.optionen.map((option) => ({ ...option, aktiv: meine.includes(option.raum) }))
  return { ...hinweis, auswahl: { ...auswahl, optionen } }
}
