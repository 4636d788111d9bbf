/*
 * Serves the routes for calls of several: finding, joining and leaving them, ringing others,
 * making links, and carrying signals between devices. Routes with a call's id get it from dieser,
 * which decides whether the member may reach it; ringing others and sending signals also require
 * being in it. Signals wait in the call's kasten until the receiver polls and confirms them, and
 * are addressed to one join by its kennung. The same polling shows who is still there.
 */
import type {
  Einladbare,
  GruppeAnrufInfo,
  GruppenanrufDrin,
  GruppenanrufStand,
  Gruppensignale,
  LaufenderGruppenanruf,
} from '../../../src/calls/typen'
import { eigenerRaum } from '../../../src/shell/eigenerRaum'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { blockiert, meinChat, schreibenPruefen } from '../../chats/chat'
import { handyPruefen } from '../../chats/schreiben/sendenPruefen'
import type { Chat } from '../../chats/typen'
import { zahl } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import { websiteAdresse } from '../../website/website'
import { verlassen } from '../anruf'
import { mitVideo } from '../anrufe'
import { gefragtHaben } from '../fort'
import { iceServer } from '../iceServer'
import { keiner } from '../meiner'
import { naechsteNummer, signalLesen, wegwerfen } from '../signal'
import type { Gruppenanruf, Gruppenkasten } from '../typen'
import { einladbare, gewaehlte } from './einladbare'
import {
  ablehnen,
  beginnen,
  beitreten,
  darfHinein,
  gehen,
  istDrin,
  istStumm,
  kasten,
  laufendeGruppen,
  rufen,
  stand,
  teilnehmer,
} from './gruppenanruf'

/** Of fewer it rings for all. */
const KLINGELT_BEI = 50
const LINK_GILT_MS = 7 * 24 * 3600_000

/** Calls of several. As in those of two, sound and picture go from device to device. */
export const gruppenanrufe = modul()

/**
 * Those that the member may join now. Of one that has but an address, only whoever was in it knows; that of a locked
 * group shows in its chat alone.
 */
gruppenanrufe.get('/me/gruppenanrufe', (c) => {
  // The count comes last, as it needs each call's stand. A link just made is therefore missing
  // even for its maker until somebody whom they see is in the call.
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  return c.json<{ anrufe: LaufenderGruppenanruf[] }>({
    anrufe: laufendeGruppen(zustand)
      .filter((anruf) => darfHinein(zustand, anruf, ich))
      .filter(({ von, gruppe, leute }) => von === ich || gruppe || eintrag(leute, ich))
      .filter(({ gruppe = '' }) => !zustand.chats.chats[gruppe]?.je[ich]?.gesperrt)
      .map((anruf) => laufender(c, anruf))
      .filter(({ drin }) => drin > 0),
  })
})

gruppenanrufe.get('/me/gruppenanrufe/:id', (c) =>
  c.json<GruppenanrufStand>(stand(c.get('zustand'), dieser(c), c.get('ich').id)),
)

gruppenanrufe.post('/me/gruppenanrufe/:id/beitreten', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const anruf = dieser(c)
  // Turned down before verlassen and beitreten, so that a vain try changes nothing.
  if (anruf.ende) throw new Abweisung(409, t('abw.anruf_beendet', 'Dieser Anruf ist schon zu Ende.'))
  bremsen(c, 'beitreten', 60)
  verlassen(zustand, ich, anruf)
  // The new kennung replaces that of an earlier join, so signals for the member's previous device
  // no longer reach anybody.
  const kennung = beitreten(zustand, anruf, ich)
  return c.json<GruppenanrufDrin>({
    ...stand(zustand, anruf, ich),
    teilnehmer: teilnehmer(zustand, anruf, ich),
    kennung,
    ice: iceServer(),
  })
})

gruppenanrufe.post('/me/gruppenanrufe/:id/verlassen', async (c) => {
  const { kennung } = await koerper<{ kennung: string }>(c)
  const anruf = dieser(c)
  const ich = c.get('ich').id
  // Another device of theirs may have taken over by now.
  const meine = eintrag(anruf.leute, ich)?.kennung
  // A device that sends an outdated kennung gets the same reply, but the member stays in.
  if (kennung === undefined || !meine || kennung === meine) gehen(c.get('zustand'), anruf, ich)
  return c.json({ ok: true })
})

gruppenanrufe.post('/me/gruppenanrufe/:id/ablehnen', (c) => {
  // Has an effect only while it rings for the member; otherwise the entry stays as it is.
  ablehnen(dieser(c), c.get('ich').id)
  return c.json({ ok: true })
})

gruppenanrufe.get('/me/gruppenanrufe/:id/einladbar', (c) => c.json<Einladbare>(dazu(c, meinLaufender(c))))

gruppenanrufe.post('/me/gruppenanrufe/:id/einladen', async (c) => {
  const { user_ids } = await koerper<{ user_ids: string[] }>(c)
  const zustand = c.get('zustand')
  const anruf = meinLaufender(c)
  bremsen(c, 'anruf', 60)
  // gewaehlte refuses a choice of which nobody is left, so rufen gets at least one person here.
  rufen(zustand, anruf, c.get('ich'), gewaehlte(user_ids, dazu(c, anruf)))
  return c.json<GruppenanrufStand>(stand(zustand, anruf, c.get('ich').id))
})

gruppenanrufe.post('/me/gruppenanrufe/:id/signal', async (c) => {
  const { an, an_kennung, ...signal } = await signalLesen(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const anruf = meinLaufender(c)
  // Who has left or joined anew has no use for it.
  if (eintrag(anruf.leute, an)?.kennung !== an_kennung || blockiert(zustand, ich, an)) {
    // The reply is that of a delivered signal, so a block doesn't show in it.
    return c.json({ ok: true })
  }
  const fach = kasten(zustand, anruf)
  // Clearing comes before storing, so that signals of ended joins take no room from the new one.
  wegwerfen(fach, vonFrueher(anruf))
  const von_kennung = anruf.leute[ich]?.kennung ?? ''
  // The sender is taken from the state and stands after the spread, so it wins over a field of
  // that name in `signal`.
  fach.signale.push({ id: naechsteNummer(fach, ich), ...signal, von: ich, von_kennung, an, an_kennung })
  return c.json({ ok: true })
})

gruppenanrufe.get('/me/gruppenanrufe/:id/signale', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const anruf = dieser(c)
  // Built before the checks, since the reply about an ended call needs it too.
  const mein = {
    stand: { ...stand(zustand, anruf, ich), teilnehmer: teilnehmer(zustand, anruf, ich) },
    kennung: eintrag(anruf.leute, ich)?.kennung ?? '',
  }
  // Must come before the check for being in it: nobody is in an ended call, and all would get an
  // error instead of hearing that it is over.
  if (anruf.ende) return c.json<Gruppensignale>({ ...mein, signale: [] })
  // Whoever has left by another device, or for another call, must not come back by this one.
  if (!istDrin(anruf, ich)) throw draussen(istStumm(anruf, ich) ? 403 : 404)
  // Confirms what the device has received: with `nach` at 3, the member's signals up to 3 are
  // dropped and 4 stays.
  const nach = zahl(c.req.query('nach'))
  const fach = kasten(zustand, anruf)
  // Notes the look; gruppenFaellig puts out those whose last one is too long ago.
  gefragtHaben(c, fach.gefragt)
  // What came after `nach` stays: the reply that carries it may be lost.
  wegwerfen(fach, ({ id, an }) => an === ich && id <= nach)
  // Only signals for the current join go out. The address is left off, as it is the receiver's
  // own.
  return c.json<Gruppensignale>({
    ...mein,
    signale: fach.signale
      .filter(({ an, an_kennung }) => an === ich && an_kennung === mein.kennung)
      .map(({ an, an_kennung, ...signal }) => signal),
  })
})

gruppenanrufe.get('/me/gratis-chat/gruppen/:id/anruf', (c) => {
  const anruf = anrufIn(c, meineGruppe(c))
  const laeuft = anruf && laufender(c, anruf)
  // Where nobody is in it whom the member sees, it would tell that somebody is.
  return c.json<GruppeAnrufInfo>(laeuft?.drin ? { laeuft } : {})
})

/** Two who begin at the same moment meet in one call. */
gruppenanrufe.post('/me/gratis-chat/gruppen/:id/anruf', async (c) => {
  // Reading the body is the only await here. Between looking for a running call and beginning one
  // nothing else can run, so two requests can't both begin.
  const video = await mitVideo(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const gruppe = meineGruppe(c)
  const laeuft = anrufIn(c, gruppe)
  if (laeuft) return c.json({ id: laeuft.id })
  // Only a new call needs this check; one that already runs has been handed out above without it.
  schreibenPruefen(zustand, gruppe, ich)
  const anruf = beginnen(zustand, ich, { video, gruppe: gruppe.id })
  // Those blocked are taken out before counting: with 49 others left it rings, with 50 it doesn't.
  const andere = gruppe.leute.filter((wer) => wer !== ich.id && !blockiert(zustand, ich.id, wer))
  // In larger company it shows in the chat alone.
  if (andere.length < KLINGELT_BEI) rufen(zustand, anruf, ich, andere)
  return c.json({ id: anruf.id })
})

gruppenanrufe.post('/me/anruf-links', async (c) => {
  const video = await mitVideo(c)
  // Nobody is rung and the maker isn't in it yet. `bis` keeps the call from ending while it is
  // empty.
  const { id } = beginnen(c.get('zustand'), c.get('ich'), { video, bis: jetzt() + LINK_GILT_MS })
  return c.json({ link: `${websiteAdresse(c)}/gruppenanruf?id=${id}` })
})

type MitNummer = Ruf<`${string}/:id/${string}`>

/** One that the member may join, also when it is over. */
function dieser(c: MitNummer | Ruf<`${string}/:id`>): Gruppenanruf {
  const zustand = c.get('zustand')
  const anruf = eintrag(zustand.calls.gruppenanrufe, c.req.param('id'))
  const ich = c.get('ich').id
  if (!anruf) throw keiner()
  if (darfHinein(zustand, anruf, ich)) return anruf
  // Without an address, after its time or with a block between maker and member, the call doesn't
  // exist for them. Only an address that still holds leads to the 403 below.
  if ((anruf.bis ?? 0) <= jetzt() || blockiert(zustand, anruf.von, ich)) throw keiner()
  throw new Abweisung(
    403,
    t('abw.anruf_kontakte', 'Hier kommen nur Kontakte der Person hinein, die den Link gemacht hat.'),
  )
}

/** Between two of whom one has left since, or joined anew. */
const vonFrueher =
  ({ leute }: Gruppenanruf) =>
  ({ von, von_kennung, an, an_kennung }: Gruppenkasten['signale'][number]): boolean =>
    leute[von]?.kennung !== von_kennung || leute[an]?.kennung !== an_kennung

/**
 * Also turns down calls that are over, as one ends only when nobody is in it any more.
 */
function meinLaufender(c: MitNummer): Gruppenanruf {
  const anruf = dieser(c)
  handyPruefen(c)
  drinPruefen(anruf, c.get('ich').id)
  return anruf
}

function drinPruefen(anruf: Gruppenanruf, ich: string): void {
  if (!istDrin(anruf, ich)) throw draussen(403)
}

const draussen = (status: 403 | 404) =>
  new Abweisung(status, t('abw.anruf_draussen', 'Du bist nicht mehr in diesem Anruf. Tritt neu bei.'))

/**
 * Those who declined, left or fell silent don't count as being there, so they can be rung again.
 */
function dazu(c: MitNummer, { leute, gruppe = '' }: Gruppenanruf): Einladbare {
  const schonDa = Object.keys(leute).filter((wer) => ['drin', 'klingelt'].includes(leute[wer]?.status ?? ''))
  return einladbare(c, schonDa, c.get('zustand').chats.chats[gruppe])
}

const meineGruppe = (c: MitNummer): Chat =>
  meinChat(c.get('zustand'), c.get('ich'), eigenerRaum(c.req.param('id')), ({ art }) => art === 'gruppe')

/**
 * The route above begins a call only where this finds none, so it doesn't give a group a second
 * running one.
 */
const anrufIn = (c: Ruf, { id }: Chat): Gruppenanruf | undefined =>
  laufendeGruppen(c.get('zustand')).find(({ gruppe }) => gruppe === id)

function laufender(c: Ruf, anruf: Gruppenanruf): LaufenderGruppenanruf {
  const ich = c.get('ich').id
  const { gruppe, von_name, video, drin } = stand(c.get('zustand'), anruf, ich)
  // Being rung and having been put out both count as outside here.
  const mein_status = istDrin(anruf, ich) ? 'drin' : 'draussen'
  return { id: anruf.id, gruppe, von_name, video, drin, mein_status }
}
