import type { Tagesserie } from '../../../src/pimo/typen'
import { extraHerzen } from '../../discover/wischen/doppelherzen'
import { modul } from '../../umgebung'
import { SERIE_LOHN, SERIE_TAGE, vorbeigekommen } from './vorbeigekommen'

/** The days in a row on which a member came by, and what they bring. */
export const serie = modul()

serie.get('/me/serie', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const { tage, neu } = vorbeigekommen(zustand, ich)
  return c.json<Tagesserie>({
    tage,
    bis_belohnung: SERIE_TAGE - (tage % SERIE_TAGE),
    belohnung: SERIE_LOHN,
    extra_doppelherzen: extraHerzen(zustand, ich),
    neu: neu ? { menge: neu } : undefined,
  })
})

serie.post('/me/serie/gesehen', (c) => {
  vorbeigekommen(c.get('zustand'), c.get('ich').id).neu = 0
  return c.json({ ok: true })
})
