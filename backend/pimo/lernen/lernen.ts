import { NOTIZ_MAX } from '../../../src/pimo/grenzen'
import type { Lernstand, Notizbuch } from '../../../src/pimo/typen'
import { Abweisung } from '../../Abweisung'
import { text, wahr } from '../../lesen'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import { gelerntesVon, NICHTS_GELERNT } from './gelerntes'

/** What Pimo may learn of a member, and what it has. */
export const lernen = modul()

lernen.get('/me/lernen', (c) => c.json(stand(c)))

lernen.put('/me/lernen', async (c) => {
  const { learning_ok } = await koerper<{ learning_ok: boolean }>(c)
  meines(c).darf = wahr(learning_ok)
  return c.json(stand(c))
})

lernen.delete('/me/lernen', (c) => {
  const { darf } = meines(c)
  c.get('zustand').pimo.gelerntes[c.get('ich').id] = { ...structuredClone(NICHTS_GELERNT), darf }
  return c.json(stand(c))
})

lernen.get('/me/pimo/notizbuch', (c) => c.json(notizbuch(c)))

lernen.put('/me/pimo/notizbuch/:id', async (c) => {
  const neu = text((await koerper<{ text: string }>(c)).text).trim()
  if (!neu || neu.length > NOTIZ_MAX) {
    throw new Abweisung(400, t('abw.notiz', 'Eine Notiz braucht ein Wort und höchstens 120 Zeichen.'))
  }
  const notiz = meines(c).notizen.find(({ id }) => id === c.req.param('id'))
  if (!notiz) throw new Abweisung(404, t('abw.fehlt', 'Das gibt es nicht (mehr).'))
  notiz.text = neu
  return c.json(notizbuch(c))
})

lernen.delete('/me/pimo/notizbuch/:id', (c) => {
  const gelernt = meines(c)
  gelernt.notizen = gelernt.notizen.filter(({ id }) => id !== c.req.param('id'))
  return c.json(notizbuch(c))
})

const meines = (c: Ruf) => gelerntesVon(c.get('zustand'), c.get('ich').id)

function stand(c: Ruf): Lernstand {
  const { darf, gewichte, signale, notizen } = meines(c)
  return { learning_ok: darf, gewichte: Object.keys(gewichte).length, signale, notizen: notizen.length }
}

function notizbuch(c: Ruf): Notizbuch {
  const { darf, notizen } = meines(c)
  return { learning_ok: darf, notizen: [...notizen] }
}
