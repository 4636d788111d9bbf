/*
 * Answers what devices ask about a call of two: beginning it, seeing it ring, accepting,
 * declining, ending it, and passing signals. Both ways to begin go through `mitVideo`, settle who
 * is meant and whether they may be called, and meet in `beginnen`, which starts the call and tells
 * the other side. Requests about an existing call find it through `meiner` and then check which
 * side is asking. Signals lie in one box per call, from which a side reads what the other has put
 * in.
 */
import type { AnrufAngenommen, AnrufBegonnen, Signale, WartenderAnruf } from '../../src/calls/typen'
import { Abweisung } from '../Abweisung'
import { bremsen } from '../bremsen'
import { anderer, blockiert, chatZuZweit, meinChat, schreibenPruefen } from '../chats/chat'
import { handyPruefen } from '../chats/schreiben/sendenPruefen'
import { status } from '../friends/freundschaft'
import { gemeinter, person } from '../friends/person'
import { wahr, zahl } from '../lesen'
import type { Mitglied } from '../mitglied'
import { mitteilen } from '../mitteilungen/mitteilen'
import { t } from '../texte'
import { koerper, modul, type Ruf } from '../umgebung'
import { annehmen, anrufen, auflegen, kasten, laufende } from './anruf'
import { gefragtHaben } from './fort'
import { iceServer } from './iceServer'
import { keiner, meiner } from './meiner'
import { naechsteNummer, signalLesen, wegwerfen } from './signal'
import type { Anruf } from './typen'

/** Calls of two. The back end lets them ring and carries their signals; sound and picture go from device to device. */
export const anrufe = modul()

// The brake in `mitVideo` comes before the chat is looked up, so attempts that are refused
// afterwards pass through it as well.
anrufe.post('/me/chats/:id/anruf', async (c) => {
  const video = await mitVideo(c)
  const zustand = c.get('zustand')
  const chat = meinChat(zustand, c.get('ich'), c.req.param('id'))
  schreibenPruefen(zustand, chat, c.get('ich'))
  return c.json(beginnen(c, anderer(zustand, chat, c.get('ich')), video))
})

anrufe.post('/me/freundschaften/:id/anruf', async (c) => {
  const video = await mitVideo(c)
  const wer = gemeinter(c, c.req.param('id'))
  // Somebody with a `teamrolle` can be called without a friendship.
  if (status(c.get('zustand'), c.get('ich').id, wer.id) !== 'freunde' && !wer.teamrolle) {
    throw new Abweisung(403, t('abw.nicht_verbunden', 'Ihr seid noch nicht verbunden.'))
  }
  return c.json(beginnen(c, wer, video))
})

/** The calls that ring for the member at this moment, the first first. */
anrufe.get('/me/anrufe', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const wartende = laufende(zustand)
    .filter(({ an, von, status }) => an === ich && status === 'klingelt' && !blockiert(zustand, ich, von))
    .map(({ id, von, video }): WartenderAnruf => {
      const { name, foto } = person(zustand, von)
      // Friends may have no chat with each other; `match_id` is then undefined and left out of the
      // JSON.
      return { anruf_id: id, match_id: chatZuZweit(zustand, ich, von)?.id, name, von, foto, video }
    })
  return c.json({ anrufe: wartende })
})

anrufe.post('/me/anrufe/:id/annehmen', (c) => {
  const zustand = c.get('zustand')
  const anruf = meiner(c)
  if (anruf.an !== c.get('ich').id) throw keiner()
  // This throws if the call no longer rings, so the ICE servers are handed out only to a device
  // whose accepting counted.
  annehmen(zustand, anruf)
  const { name, foto } = person(zustand, anruf.von)
  return c.json<AnrufAngenommen>({ ice: iceServer(), video: anruf.video, name, foto, von: anruf.von })
})

anrufe.post('/me/anrufe/:id/ablehnen', (c) => {
  const anruf = meiner(c)
  // Another device of theirs may have accepted by now.
  if (anruf.an === c.get('ich').id && anruf.status === 'klingelt') {
    auflegen(c.get('zustand'), anruf, anruf.an)
  }
  // A decline that comes too late is answered the same way, and the call accepted elsewhere goes
  // on.
  return c.json({ ok: true })
})

anrufe.post('/me/anrufe/:id/beenden', (c) => {
  // Takes `meiner` and not `teilnehmen`, so the one being rung isn't turned away here.
  auflegen(c.get('zustand'), meiner(c), c.get('ich').id)
  return c.json({ ok: true })
})

anrufe.post('/me/anrufe/:id/signal', async (c) => {
  // The body is awaited before the call is looked up. From there on nothing waits, so the call
  // can't end between the check and the push.
  const { art, daten } = await signalLesen(c)
  const anruf = teilnehmen(c)
  // A signal may cross with the other side's hanging up; it is dropped without an error.
  if (anruf.ende) return c.json({ ok: true })
  const von = c.get('ich').id
  const fach = kasten(c.get('zustand'), anruf)
  fach.signale.push({ id: naechsteNummer(fach, von), art, daten, von })
  return c.json({ ok: true })
})

anrufe.get('/me/anrufe/:id/signale', (c) => {
  const ich = c.get('ich').id
  const anruf = teilnehmen(c)
  // While it rings `stand` is empty, so a status in it means that the call was accepted or has
  // ended.
  const stand = anruf.status === 'klingelt' ? {} : { status: anruf.status }
  if (anruf.ende) return c.json<Signale>({ stand, signale: [] })
  const nach = zahl(c.req.query('nach'))
  const fach = kasten(c.get('zustand'), anruf)
  gefragtHaben(c, fach.gefragt)
  // What came after `nach` stays: the reply that carries it may be lost.
  wegwerfen(fach, ({ id, von }) => von !== ich && id <= nach)
  // With `nach` 5 and the other side's signals 4, 5 and 6 in the box, 4 and 5 are gone by now and
  // 6 is returned. It is returned again until a request names 6 or more. The side's own signals
  // stay for the other.
  return c.json<Signale>({
    stand,
    signale: fach.signale.filter(({ von }) => von !== ich).map(({ id, art, daten }) => ({ id, art, daten })),
  })
})

export async function mitVideo(c: Ruf): Promise<boolean> {
  const { video } = await koerper<{ video: boolean }>(c)
  handyPruefen(c)
  bremsen(c, 'anruf', 60)
  return wahr(video)
}

function beginnen(c: Ruf, wer: Mitglied, video: boolean): AnrufBegonnen {
  const zustand = c.get('zustand')
  const { id: von, konto } = c.get('ich')
  // Comes before the notice: if the other is busy this throws, and no phone is told of a call that
  // doesn't exist.
  const { id } = anrufen(zustand, c.get('ich'), wer, video)
  const chat = chatZuZweit(zustand, von, wer.id)
  const daten = { anruf_id: id, von, ...(chat && { match_id: chat.id }) }
  // A locked chat names nobody on the phone's screen, and neither do its calls.
  mitteilen(zustand, wer.id, { art: 'anruf', ...daten }, () =>
    chat?.je[wer.id]?.gesperrt ? '' : t('push.anruf', '{name} ruft dich an.', { name: konto.display_name }),
  )
  return { anruf_id: id, ice: iceServer() }
}

/** Whoever is rung has no part in the call before they accept. */
function teilnehmen(c: Ruf<`${string}/:id/${string}`>): Anruf {
  const anruf = meiner(c)
  // The caller passes while it still rings and can leave an offer ahead of the answer.
  if (anruf.status === 'klingelt' && anruf.an === c.get('ich').id) {
    throw new Abweisung(403, t('abw.anruf_klingelt', 'Nimm den Anruf zuerst an.'))
  }
  return anruf
}
