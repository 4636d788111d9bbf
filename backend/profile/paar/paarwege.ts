import type { PaarStand } from '../../../src/profile/konto/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { anderer, meinChat, schreibenPruefen } from '../../chats/chat'
import { neueId } from '../../kennung'
import { wahr } from '../../lesen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { personVergessen } from '../../mitteilungen/personVergessen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import { paarStand, paarVon } from './stand'
import type { Paar } from './typen'

const MONATE = 6

/** From the request in a chat to the gift. */
export const paarwege = modul()

paarwege.get('/me/paar', (c) => c.json<PaarStand>(paarStand(c.get('zustand'), c.get('ich').id)))

paarwege.post('/me/paar', async (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const { match_id } = await koerper<{ match_id: string }>(c)
  const chat = meinChat(zustand, ich, match_id, ({ art }) => art === 'match' || art === 'raum')
  schreibenPruefen(zustand, chat, ich)
  const wer = anderer(zustand, chat, ich)
  const schon = paarVon(zustand, ich.id)?.[1]
  if (schon) {
    throw new Abweisung(
      409,
      schon.von === wer.id || schon.an === wer.id
        ? t('abw.paar_schon', 'Ihr seid schon eingetragen. Wie es steht, siehst du in deinem Konto.')
        : t('abw.paar_ich', 'Du bist schon als Paar eingetragen. Wie es steht, siehst du in deinem Konto.'),
    )
  }
  // With whom, is their own affair.
  if (paarVon(zustand, wer.id)) {
    throw new Abweisung(409, t('abw.paar_andere', 'Das geht gerade nicht. Sprecht am besten miteinander.'))
  }
  bremsen(c, 'paar', 5)
  const { paare } = zustand.paar
  // What either had with somebody else must not come back with that connection.
  for (const [id, { von, an }] of Object.entries(paare)) {
    if ([von, an].some((einer) => einer === ich.id || einer === wer.id)) delete paare[id]
  }
  paare[neueId()] = {
    von: ich.id,
    an: wer.id,
    status: 'requested',
    faellig: 0,
    checkins: {},
    geschenk: '',
  }
  mitteilen(zustand, wer.id, { art: 'paar.frage', ziel: '/konto', wer: ich.id }, () =>
    t('app.sagt_paar', '{name} sagt: Ihr seid ein Paar. Stimmt das?', { name: ich.konto.display_name }),
  )
  return c.json({ ok: true })
})

paarwege.post('/me/paar/:id/bestaetigen', (c) => {
  const [id, paar] = meines(c)
  if (id !== c.req.param('id') || paar.an !== c.get('ich').id) throw keines()
  if (paar.status === 'requested') {
    paar.status = 'confirmed'
    const tag = new Date(jetzt())
    paar.faellig = tag.setUTCMonth(tag.getUTCMonth() + MONATE)
  }
  return c.json({ ok: true })
})

paarwege.post('/me/paar/checkin', async (c) => {
  const { story_ok } = await koerper<{ story_ok: boolean }>(c)
  const geschichte = wahr(story_ok)
  const [, paar] = meines(c)
  if (paar.status !== 'confirmed' || jetzt() < paar.faellig) throw keines()
  paar.checkins[c.get('ich').id] = { geschichte }
  return c.json({ ok: true })
})

paarwege.delete('/me/paar', (c) => {
  const [id, paar] = meines(c)
  // What they got stays theirs, and nobody gets it twice.
  if (paar.status === 'gifted') throw keines()
  delete c.get('zustand').paar.paare[id]
  personVergessen(c.get('zustand'), paar.an, paar.von, 'paar.frage')
  return c.json({ ok: true })
})

function meines(c: Ruf): [string, Paar] {
  const paar = paarVon(c.get('zustand'), c.get('ich').id)
  if (!paar) throw keines()
  return paar
}

const keines = () => new Abweisung(404, t('abw.paar_weg', 'Das gilt nicht mehr. Lade dein Konto neu.'))
